namespace Kelmo.Games.Casamento2;

/// <summary>The aim glides over a guest to a rascal, a hand taps, and he is gone.</summary>
sealed class Lesson : SceneObject
{
    const float Near = 0.82f;

    readonly SceneObject aim = new Prop(Pictures.Aim, scale: Near), puff = new Prop(Pictures.Puff, at: (100, 20), scale: 0.8f), rascal = MenuScene.Seated(Looks.Intruders[1], 100, 20, Near),
        anywhere = new("Anywhere", at: (290, -24));

    public Lesson() : base("Lesson") => Add([
        TutorialPage.Window(TutorialScene.Hall(), MenuScene.Seated(Looks.Guests[0], -160, 20, Near), rascal, puff, TutorialScene.Table(), anywhere, aim),
        new GuidedHand(Show)]);

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        (aim.Position, puff.Active, rascal.Active) = (new(-160, 20), false, true);
        yield return aim.SlideTo(rascal.Position, 1.6f, Ease.InOutSine);
        aim.ScaleTo(Near * 1.25f, 0.2f, Ease.OutBack);
        yield return hand.Tap(anywhere, () => (puff.Active, rascal.Active) = (true, false));
        yield return Wait.RealSeconds(0.5f);
        puff.Active = false;
        aim.ScaleTo(Near, 0.2f);
        yield return Wait.RealSeconds(0.6f);
    }
}
