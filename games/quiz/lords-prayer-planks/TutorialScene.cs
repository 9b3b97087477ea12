namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>Tap the word whose form is missing, and it flies there. Kiro brings a heart; nobody should touch Grumo.</summary>
static class TutorialScene
{
    const float RopeAt = 118, Beam = -72, Small = 0.72f, FlySeconds = 0.6f, Admired = 1.2f;

    public static void Build(Scene scene)
    {
        var pages = new PageTurner { AtEnd = () => Scenes.Load("Game") };
        pages.m_panels = [new TutorialPage(pages, Texts.Get("catch"), Page(Catch())), new TutorialPage(pages, Texts.Get("hearts"), Page(Hearts()))];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Garden.Music) }, Garden.Land(() => 0),
            new Canvas { Ui.Dimmed(), new SceneObject("Tutorial") { pages }, pages.m_panels });
    }

    static SceneObject Page(SceneObject[] shown) =>
        TutorialPage.Window(
        [
            new SceneObject("Land", at: (0, 56), scale: 0.62f) { new Prop(Pictures.Dawn), new Prop(Pictures.Trees) },
            new Prop(Pictures.Rope, at: (0, RopeAt)),
            .. shown,
        ]);

    /// <summary>The first words of the prayer: each has a hole of its own form.</summary>
    static SceneObject[] Catch()
    {
        string wanted = Verse.All[0].Missing[0], other = Verse.All[1].Missing[0];
        SceneObject plank = Hanging(wanted, -200), hole = Hole(wanted, 230), touched = new("Touched", at: (-160, 36));
        Prop sign = new(Signs.Of(wanted)!, scale: 0.8f, name: "Flying"), tick = new(Ui.Right, at: (306, Beam), name: "Tick") { new PopIn(seconds: 0.25f) };
        return
        [
            Hanging(other, 200), plank,
            new Prop(Pictures.Board, at: (0, Beam - 42)), Hole(other, 20), hole, tick, sign, touched,
            new GuidedHand(Play),
        ];

        IEnumerator<Wait> Play(GuidedHand hand)
        {
            (sign.Active, tick.Active, plank.Alpha) = (false, false, 1);
            yield return hand.Tap(touched, () =>
            {
                (sign.Active, plank.Alpha) = (true, 0.4f);
                sign.Position = plank.Position + Pictures.SignOnPlank * Small;
                sign.MoveTo(hole.WorldPosition, FlySeconds, Ease.InOutQuad).InRealTime();
            });
            yield return Wait.RealSeconds(FlySeconds);
            tick.Active = true;
            yield return Wait.RealSeconds(Admired);
        }
    }

    static SceneObject[] Hearts() =>
    [
        Swing(Pictures.KiroPlank, -190), new Prop(Ui.Right, at: (-330, -74), scale: 1.4f),
        Swing(Pictures.GrumoPlank, 190), new Prop(Ui.Wrong, at: (330, -74), scale: 1.4f),
        new SceneObject("Hand") { new PointingHand(new Vector2(-190, -20)) },
    ];

    static SceneObject Hanging(string word, float x) => new("Hanging", at: (x, RopeAt), Small) { MenuScene.Hanging(word) };

    static SceneObject Hole(string word, float x) => new("Hole", at: (x, Beam))
    {
        new Prop(Pictures.Box(150, isFull: false)), new Prop(Pictures.Wanted(word), scale: 0.8f),
    };

    static SceneObject Swing(Picture plank, float x) => new("Swing", at: (x, RopeAt)) { new Prop(plank) };
}
