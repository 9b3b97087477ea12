namespace Kelmo.Games.DarevodOviz;

/// <summary>It waits on the card's edge. When the card is ready it takes it in its beak and flies out over the week's land.</summary>
/// <param name="photo">The card as it is now.</param>
/// <param name="card">It is gone while the dove flies.</param>
/// <param name="hands">They held it, and are gone with it: whoever stands behind it has two of their own.</param>
/// <param name="side">Its width.</param>
/// <param name="arrived">Told when the dove is out of sight.</param>
sealed class Dove(Func<Picture> photo, SceneObject card, SceneObject hands, float side, Action arrived) : Component
{
    const float Comes = 0.7f, Lifts = 0.5f, Flies = 1.1f;

    static readonly Vector2 perch = new(196, 176), away = new(260, 560);

    readonly AudioClip coo = Sounds.Effect("dove"), flaps = Sounds.Effect("whoosh");

    readonly SceneObject bird = new("Dove", at: (perch.X, perch.Y), scale: 0.8f) { new AnimalView(Animals.Dove) };
    readonly SceneObject guard = new("Nothing else now", active: false) { new TapArea(1280, 720) };

    bool isFlying;

    public SceneObject Place => new("Dove's place") { this, guard, bird };

    public void TakeCard()
    {
        if (!isFlying) Run(Fly());
    }

    IEnumerator<Wait> Fly()
    {
        isFlying = guard.Active = true;
        SceneObject load = Pictures.Photograph(photo(), side, card.Position);
        card.Active = hands.Active = false;
        Object.Add(load);
        bird.ToFront();
        coo.Play(0.6f);
        Vector2 corner = card.Position + new Vector2(0, side * 0.3f);
        yield return bird.MoveTo(corner, Comes, Ease.InOutQuad);
        flaps.Play(0.5f);
        load.ScaleTo(load.Scale.X * 0.45f, Lifts);
        load.SlideTo(corner - new Vector2(0, side * 0.2f), Lifts, Ease.OutQuad);
        yield return Wait.Seconds(Lifts);
        load.SlideTo(away - new Vector2(0, side * 0.2f), Flies, Ease.InQuad);
        yield return bird.MoveTo(away, Flies, Ease.InQuad);
        load.Destroy();
        bird.Position = perch;
        isFlying = guard.Active = false;
        card.Active = hands.Active = true;
        arrived();
    }
}
