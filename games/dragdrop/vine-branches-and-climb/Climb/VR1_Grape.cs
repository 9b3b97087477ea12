namespace Kelmo.Games.Videira1.Game2;

/// <summary>A branch with grapes: picked, only the bunch goes, and the branch stays on the vine.</summary>
/// <param name="grapeFinalPosition">The counter to which bunches fly.</param>
sealed class VR1_Grape(EventDispatcher events, Func<Vector2> grapeFinalPosition) : VR1_Item(events, "Grapes", Pictures.GrapeBranch)
{
    static readonly Template SparkleEffect = Bursts.Stars();

    readonly SceneObject picked = new Prop(Pictures.PickedBranch, name: "Picked", active: false),
        bunch = new Prop(Pictures.Grapes, at: (34, -112), scale: 0.86f, name: "Bunch", active: false);

    protected override SceneObject[] Later => [picked, bunch];

    public void OnCollectGrape()
    {
        Spoil();
        Look.Active = false;
        picked.Active = bunch.Active = true;
        Object.Order = 1;                                              // past Kiro, not behind him
        Vector2 from = bunch.WorldPosition;
        SparkleEffect.Copy(Object, at: from);
        bunch.Animate(0.5f, part => bunch.WorldPosition = Vector2.Lerp(from, grapeFinalPosition(), part)).Then(() => bunch.Active = false);
    }
}
