namespace Kelmo.Games.EliasEliseu1;

/// <summary>A hand takes the shape to its outline, again and again.</summary>
public sealed class EE1_TutorialManager(SceneObject greenPiece, Vector2 outline) : Component
{
    readonly Image hand = new(PointingHand.Look(pressing: true));

    protected override void OnCreated() => Object.Add(hand);

    protected override void OnFirstFrame() => Run(Show());

    IEnumerator<Wait> Show()
    {
        Vector2 home = greenPiece.Position;
        while (true)
        {
            Object.Position = greenPiece.Position = home;
            yield return Wait.Seconds(0.6f);
            Object.SlideTo(outline, 1.1f);
            yield return greenPiece.SlideTo(outline, 1.1f);
            yield return Wait.Seconds(1.4f);
        }
    }
}
