namespace Kelmo.Games.JonasFormas;

/// <summary>A stretch of Jonah's way: stones on the ground, and on them the sign that its slot has too, or the arrow that lies there.</summary>
sealed class Leg : SceneObject
{
    const float StoneApart = 38, PlateSize = 1.35f, ArrowSize = 0.55f;

    readonly int number;
    readonly Image sign;
    readonly Image[] stones;
    readonly SceneObject plate;

    public Leg(int number, Vector2 from, Vector2 to) : base("Leg")
    {
        this.number = number;
        int count = (int)MathF.Round(Vector2.Distance(from, to) / StoneApart);
        stones = [.. Enumerable.Range(0, count).Select(_ => new Image(Pictures.Stone))];
        Add(stones.Select((stone, i) => new SceneObject("Stone", at: Vector2.Lerp(from, to, i / (float)count)) { stone }));
        Add(plate = new SceneObject("Sign", at: (from + to) / 2, scale: PlateSize) { (sign = new Image(Pictures.Pebbles[number])) });
    }

    /// <summary>Its arrow is the next one to be laid.</summary>
    public bool IsNext
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (Image stone in stones) stone.Picture = value ? Pictures.LitStone : Pictures.Stone;
            if (Arrow is null) sign.Picture = Pictures.PebblesOf(number, value);
        }
    }

    /// <summary>What lies in its slot: so one sees on the ground where it would lead him.</summary>
    public Piece? Arrow
    {
        get;
        set
        {
            field = value;
            sign.Picture = value is Piece piece ? Pictures.Of(piece) : Pictures.PebblesOf(number, IsNext);
            plate.Scale = new Vector2(value is null ? PlateSize : ArrowSize);
        }
    }
}
