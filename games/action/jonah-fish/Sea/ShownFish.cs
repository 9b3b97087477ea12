namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>
/// A hand goes along with a right fish and taps it. Where the way counts, the arrow of the sign goes before its nose. It waits while the
/// sign is about to change: who does a moment later what it has shown mustn't lose by it.
/// </summary>
sealed class ShownFish : SceneObject
{
    const float Nose = 68, Ahead = 16;

    readonly HJ1_StageManager stage;
    HJ1_FishController? fish;

    public ShownFish(HJ1_StageManager stage) : base("Hand")
    {
        this.stage = stage;
        var finger = new SceneObject("Finger") { new PointingHand(default(Vector2)) { Moving = () => [At] } };
        Add([Arrow(Kind.Left, side: -1), Arrow(Kind.Right, side: 1), finger]);
        Add(new EachFrame(() => finger.Active = !stage.IsChanging));
    }

    Vector2 At => fish.Alive() ? ToOwn(fish.Object.WorldPosition) : default;

    /// <summary>Whether there is one. It stays the same until it is taken, has left or isn't asked for any more.</summary>
    public bool IsThere()
    {
        if (!fish.Alive() || !fish.IsSeen || !stage.IsWanted(fish)) fish = Scenes.FindAll<HJ1_FishController>().FirstOrDefault(it => it.IsSeen && stage.IsWanted(it));
        return fish is not null;
    }

    SceneObject Arrow(Kind way, int side)
    {
        var arrow = new Prop(way.Mark);
        arrow.Add(new EachFrame(() =>
        {
            arrow.Alpha = stage.Wanted == way ? 1 : 0;
            if (fish.Alive()) arrow.Position = At + new Vector2(side * (Nose * MathF.Abs(fish.Look.Scale.X) + Ahead), 0);
        }));
        return arrow;
    }
}
