namespace Kelmo.Games.Casamento1;

/// <summary>Between the levels: what happened when the king invited his guests.</summary>
static class FinalScene
{
    const float Ground = -310;

    static readonly AudioClip music = Sounds.Music("happy-walk", new Dress(Shift: -1, Lead: "trumpet"));

    static readonly Picture table = Pen.Draw(pen => pen.At(0, 0, 1.8f, () => Things.FeastTable(pen)));

    /// <summary>The pictures of each level's story.</summary>
    static readonly Func<SceneObject[]>[] stories =
    [
        () => [
            Page(Scenery.Palace, Who(Cast.King, -200, Gesture.Welcome), Who(Cast.Groom, 60), Who(Cast.Bride, 240)),
            Page(Scenery.VillageStreet,
                Who(Cast.InvitingServant with { Mood = Mood.Sad }, -320), Letter(-150, -110, Ui.Wrong),
                Who(Cast.BusyFarmer, 60, facesLeft: false), Who(Cast.BusyMerchant, 280, facesLeft: false)),
        ],
        () => [
            Page(Scenery.Palace,
                Who(Cast.King, -230, Gesture.Point), Letter(-40, -190), Letter(10, -110), Letter(60, -190), Who(Cast.InvitingServant, 230, Gesture.Cheer)),
            Page(Scenery.VillageStreet,
                Who(Cast.InvitingServant, -330, Gesture.Wave), Who(Invited(Cast.Crowd[1]), -60, Gesture.Glad),
                Who(Invited(Cast.Children[0]), 130, Gesture.Glad), Who(Invited(Cast.Grandfather), 310, Gesture.Glad)),
        ],
        () => [
            Page(Scenery.Palace,
                Who(Cast.Groom, -110, y: Ground + 64), Who(Cast.Bride, 70, y: Ground + 64), new Prop(table, at: (-20, Ground - 16)),
                Who(Cast.FeastGuests[0], -500, Gesture.Cheer), Who(Cast.FeastGuests[1], -340, Gesture.Glad), Who(Cast.FeastGuests[2], 330, Gesture.Glad)),
            Page(Scenery.PalaceGarden, Who(Cast.Jesus, 0, Gesture.Welcome), Who(Cast.Children[1], -220, Gesture.Cheer), Who(Cast.Kiro, 210, Gesture.Cheer)),
        ],
    ];

    public static int Levels => stories.Length;

    public static void Build(Scene scene)
    {
        int level = Math.Min(PBC1_FinalManager.s_levelIndex, Levels - 1);
        SceneObject[] pages = stories[level]();
        foreach (SceneObject later in pages.Skip(1)) later.IsFarOff = true;
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(music) },
            new Canvas { new PBC1_FinalManager(Texts.Story($"level{level}"), pages) });
    }

    static SceneObject Page(Picture land, params SceneObject[] people) => new("Picture", active: false) { new Prop(land), people };

    static Person Who(Figure who, float x, Gesture? gesture = null, float y = Ground, bool? facesLeft = null) =>
        new(who, at: (x, y), scale: 1.65f, gesture, facesLeft: facesLeft);

    /// <summary>With the invitation in a hand.</summary>
    static Figure Invited(Figure who) => who with { InLeft = null, HeldBehind = false, InRight = pen => pen.At(4, 10, 0.62f, () => Things.Letter(pen)) };

    /// <param name="sign">What became of it.</param>
    static SceneObject Letter(float x, float y, Picture? sign = null)
    {
        SceneObject letter = new("Invitation", at: (x, y)) { new Sway(7, 1.2f + x / 400 % 0.3f), new Prop(Pictures.Letter, scale: 1.5f) };
        if (sign is not null) letter.Add(new Prop(sign, at: (52, -34)));
        return letter;
    }
}
