namespace Kelmo.Games.DodeViziVidudade1;

/// <summary>
/// The road in the evening, and somebody who has got something back: Bartimaeus his eyes, or the man on the mat his legs. The dog
/// has found its master.
/// </summary>
static class LastPicture
{
    static readonly Picture cloak = Pen.Draw(pen => Things.Cloak(pen, Brick));

    static readonly Figure[] onlookers =
    [
        Cast.MaryMagdalene, Cast.Peter, Cast.HushingMan with { Stance = Pose.Stand, Mood = Mood.Surprised }, Cast.FriendWithDrum,
        Cast.Andrew, Cast.GirlWithFlower, Cast.WomanWithLamp, Cast.Zacchaeus,
    ];

    public static void Build(Scene scene)
    {
        bool isMat = (int)AppController.SELECTED_WEEK == 20;
        scene.Add(new Prop(Jericho.Road));
        scene.Add([.. onlookers.Select((one, i) =>
            new Person(one, at: (i * 150 - 590 + i / 4 * 90, -120 - i % 2 * 24), scale: 1, i % 3 == 0 ? Gesture.Wave : Gesture.Cheer))]);
        scene.Add(new Person(Cast.Jesus, at: (-330, -300), scale: 1.75f, Gesture.Welcome));
        if (isMat)
        {
            scene.Add([.. Cast.FourFriends.Select((friend, i) => new Person(
                friend with { InRight = null, HeldBehind = false, Stance = Pose.Stand, Mood = Mood.Laugh },
                at: (120 + i * 140, -180 - i % 2 * 20), scale: 1.3f, i % 2 == 0 ? Gesture.Cheer : Gesture.Wave))]);
            scene.Add(new Person(Cast.ParalyticHealed, at: (60, -310), scale: 1.75f, Gesture.Cheer));
        }
        else
        {
            scene.Add(new Person(Cast.BartimaeusSeeing with { Cloak = null }, at: (60, -310), scale: 1.75f, Gesture.Cheer));
            var flying = new SceneObject("Cloak", at: (236, -10), scale: 1.45f)     // beside his hand and lying in the air: over his head it was a hat
            {
                new Sway(14, 1.1f), new Prop(cloak) { Angle = -62 },
            };
            flying.Add(new WhenShown(() => flying.SlideTo(new Vector2(262, 70), 0.8f, Ease.OutQuad).Again(back: true)));
            scene.Add(flying);
        }
        scene.Add(new SceneObject("Dog", at: (270, -330), scale: 1.7f) { (Animals.Dog with { Does = Doing.Rear }).View(flip: true) });
    }

    public static void WithWords(Scene scene)
    {
        Build(scene);
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Pictures.Song) }, new Canvas { new PartyAfter(seconds: 12, words: Texts.Get("final")) });
    }

    /// <summary>Kiro has turned every stone but this one.</summary>
    public static Why LastStone() => new(Why.Time,
        new Prop(Jericho.Road, at: (0, 60), scale: 0.6f),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (70, Why.Ground), scale: 1.2f, Gesture.Kneel),
        new Prop(Pictures.Rock, at: (190, Why.Ground), scale: 1.3f) { new Sway(4, 1.4f) });
}
