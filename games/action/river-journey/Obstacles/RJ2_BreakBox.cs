namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>A crate in the way: a touch breaks it.</summary>
public sealed class RJ2_BreakBox : Component
{
    static readonly Template splinters = Bursts.Of(12, 340, 1, Pictures.Splinter, Pictures.Straws),
        dove = new(() => new SceneObject("Dove", order: -15) { Animals.Dove.Moving() });

    readonly FirstOnly broken = new();

    public AudioClip? breakSound;

    public bool IsBroken { get; private set; }

    protected override void OnFrame()
    {
        if (!RJ2_GameManager.Instance.GetGameState() || !Finger.IsOn(Object) || !broken.Take()) return;
        IsBroken = true;
        breakSound.Play();
        splinters.Copy(at: Object.WorldPosition + new Vector2(0, Pictures.CrateSize / 2));
        SceneObject bird = dove.Copy(at: Object.WorldPosition + new Vector2(0, 40));
        bird.MoveTo(bird.Position + new Vector2(240 + 130 * Object.Index, 480), 2.2f, Ease.InQuad).Then(bird.Destroy);
        Object.ScaleTo(new Vector2(1.2f, 0), 1, Ease.OutQuad).Then(() =>
        {
            Object.Get<RJ2_ObjectsID>().solved = true;
            RJ2_ObstacleController.instance.setMoving(true);
            Object.Destroy();
        });
    }
}
