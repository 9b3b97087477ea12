namespace Kelmo.Games.Casamento2;

/// <summary>The aim lies on a guest, and that is wrong; it glides to a rascal, a finger taps him, a tart flies into his face, and he is gone.</summary>
sealed class Lesson : SceneObject
{
    const float Near = 0.78f, Swollen = 1.25f, Seat = 6, Guest = -220;

    static readonly Vector2 finger = new(100, 8), plate = new(262, -30);

    readonly SceneObject
        aim = new Prop(Pictures.Aim, scale: Near), tart = new Prop(Pictures.Tart, scale: 1.1f), cream = new Prop(Pictures.Cream, at: (70, Seat), scale: Near),
        puff = new Prop(Pictures.Puff, at: (70, Seat), scale: 0.8f), rascal = MenuScene.Seated(Looks.Intruders[1], 70, Seat, Near),
        right = new Prop(Ui.Right, at: (160, 74), scale: 1.4f), wrong = new Prop(Ui.Wrong, at: (Guest + 90, 74), scale: 1.4f), hand = new("Hand");

    bool isPressing;

    public Lesson() : base("Lesson")
    {
        hand.Add(new PointingHand(finger) { PressesWhile = () => isPressing });
        Add([
            TutorialPage.Window(Hall(), MenuScene.Seated(Looks.Guests[0], Guest, Seat, Near), rascal, cream, puff, Table(), aim, tart, right, wrong),
            hand, new SceneObject("Story") { new Retold(Show) }]);
    }

    static Prop Hall() => new(Pictures.Hall, at: (0, 20), scale: 0.62f);

    static Prop Table() => new(Pictures.Table, at: (0, 58), scale: 0.82f);

    IEnumerator<Wait> Show()
    {
        while (true)
        {
            (aim.Position, aim.Scale) = (new(Guest, Seat), new Vector2(Near * Swollen));
            tart.Position = plate;
            rascal.Active = tart.Active = true;
            cream.Active = puff.Active = right.Active = hand.Active = isPressing = false;
            wrong.Active = true;
            yield return Wait.Seconds(1.1f);                          // a guest: nobody taps
            wrong.Active = false;
            aim.ScaleTo(Near, 0.2f);
            aim.FadeTo(PBC2_AimController.Pale, 0.2f);
            yield return aim.SlideTo(rascal.Position, 1.4f, Ease.InOutSine);
            aim.FadeTo(1, 0.2f);
            yield return aim.ScaleTo(Near * Swollen, 0.2f, Ease.OutBack);
            hand.Active = true;
            yield return Wait.Seconds(0.3f);
            isPressing = true;
            yield return tart.JumpTo(rascal.WorldPosition, 50, 0.5f);
            tart.Active = false;
            cream.Active = right.Active = true;
            yield return Wait.Seconds(1.1f);
            hand.Active = isPressing = cream.Active = rascal.Active = right.Active = false;
            puff.Active = true;
            yield return Wait.Seconds(0.5f);
            puff.Active = false;
            yield return Wait.Seconds(0.4f);
        }
    }
}
