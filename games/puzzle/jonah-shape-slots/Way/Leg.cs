namespace Kelmo.Games.JonasFormas;

/// <summary>A stretch of Jonah's way: stones on the ground, and in its middle the place for its arrow.</summary>
sealed class Leg : SceneObject
{
    const float StoneApart = 38;

    readonly Image[] stones;
    readonly Picture lit;

    public Leg(Vector2 from, Vector2 to) : base("Leg")
    {
        int count = (int)MathF.Round(Vector2.Distance(from, to) / StoneApart);
        lit = Pictures.LitStone(to - from);
        stones = [.. Enumerable.Range(0, count).Select(_ => new Image(Pictures.Stone))];
        Add(stones.Select((stone, i) => new SceneObject("Stone", at: Vector2.Lerp(from, to, i / (float)count)) { stone }));
        Middle = (from + to) / 2;
    }

    public Vector2 Middle { get; }

    /// <summary>Its arrow is the next one to be laid: the stones say where it has to point.</summary>
    public bool IsNext
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (Image stone in stones) stone.Picture = value ? lit : Pictures.Stone;
        }
    }
}
