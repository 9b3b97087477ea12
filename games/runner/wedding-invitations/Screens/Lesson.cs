namespace Kelmo.Games.Casamento1;

/// <summary>What the two pages of the tutorial show.</summary>
static class Lesson
{
    const float Size = 0.62f, Foot = -84, Road = Foot - 26, LetterHeight = 8;

    /// <summary>A hand taps who is at the window, Kiro throws the invitation there, and the guest comes out of the door.</summary>
    public static SceneObject Invite()
    {
        PBC1_Window neighbour = Windows.Guests[0];
        SceneObject house = Houses.One(0, at: (10, Foot)), window = house.Child("Window")!;
        house.Scale = new Vector2(Size);
        Vector2 thrown = new(-190, LetterHeight), door = new(10 + Houses.Door * Size, Foot - 6);
        var letter = new Prop(Pictures.Letter, at: thrown, scale: 0.8f);
        var guest = new Person(neighbour.Guest!, at: door, scale: 0.85f, Guests.Dancing, facesLeft: true);
        return TutorialPage.Window([.. Street(), house, guest, Kiro(-240), letter, new GuidedHand(Show)]);

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            Look(neighbour.Normal);
            (letter.Position, letter.Active, guest.Active) = (thrown, true, false);
            yield return hand.Tap(window);
            letter.TurnTo(360, 0.6f, Ease.Linear);
            yield return letter.MoveTo(window.WorldPosition, 0.6f, Ease.Linear);
            hand.FadeTo(0, 0.1f).InRealTime();                        // it would hide who is glad
            letter.Active = false;
            Look(neighbour.AfterHit);
            yield return Wait.Seconds(0.7f);
            Look(neighbour.Empty!);
            (guest.Position, guest.Active) = (door, true);
            yield return guest.SlideTo(new Vector2(300, Road), 0.5f);
            yield return Wait.Seconds(1.6f);
        }

        void Look(Picture picture) => window.Get<Image>().Picture = picture;
    }

    /// <summary>Both have eaten a letter, and that costs a heart.</summary>
    public static SceneObject Beware() => TutorialPage.Window(
    [
        .. Street(),
        Eater(0, x: -374), Eater(1, x: -162),
        TutorialPage.LeadsTo((140, 10)),
        new Prop(Ui.LostHeart, at: (300, 10), scale: 2.4f),
    ]);

    static SceneObject[] Street() => [new Prop(Pictures.Day, at: (0, 60), scale: Size), new Prop(Pictures.Road, at: (0, Foot), scale: Size)];

    static SceneObject Kiro(float x) => new("Kiro", at: (x, Road), scale: 1) { new Image(Skater.Standing) };

    static SceneObject Eater(int number, float x)
    {
        SceneObject house = Houses.One(number + 2, at: (x, Foot));
        house.Scale = new Vector2(Size);
        house.Child("Window")!.Get<Image>().Picture = Windows.Tricksters[number].AfterHit;
        return house;
    }
}
