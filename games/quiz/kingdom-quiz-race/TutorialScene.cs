namespace Kelmo.Games.MaiorDoReino2;

/// <summary>Four children stand at the wall: who are you? Three pages show the rest.</summary>
static class TutorialScene
{
    const float Feet = -112, Small = 0.62f, Tall = 1.05f;

    public static void Build(Scene scene)
    {
        Image kidToken = new(MRC2_PlayerInfo.All[0].Token), small = new(), tall = new();
        var tutorial = new MRC2_TutorialManager
        {
            Choose = player =>
            {
                kidToken.Picture = player.Token;
                (small.Picture, tall.Picture) = (player.Picture, player.CheeringPicture);
            },
        };
        SceneObject[] children = [.. MRC2_PlayerInfo.All.Select((player, i) => new Person(player.Figure, at: (-330 + i * 220, Yard.Ground - 30), scale: 1.9f, facesLeft: i > 1, name: $"Child {i + 1}")
        {
            new Tap(() => tutorial.SelectPlayer(player)),
        })];
        foreach (SceneObject child in children) child.Get<FigureView>().Touchable = true;
        tutorial.m_panels =
        [
            new SceneObject("Choice")
            {
                new SceneObject("Who", at: Place.Top(100)) { new Label(Texts.Get("who"), Ui.Title(76)), new SpokenText(Texts.Get("who")), new PopIn() },
                children, new SceneObject("Help") { IdleHelp.HowToChoose(children, most: 1) }, TopRow.Home(),
            },
            new TutorialPage(tutorial, Texts.Get("drag"), TutorialPage.Window([new Prop(Pictures.Wall), .. Choose(kidToken)])),
            new TutorialPage(tutorial, Texts.Get("grow"), TutorialPage.Window(
                new Prop(Pictures.Wall),
                Card(-290, Pictures.Small(Animals.Sheep.Standing)), new Prop(Ui.Right, at: (-224, 70), scale: 1.3f),
                TutorialPage.LeadsTo(at: (-190, -20), 0.8f),
                new SceneObject("Small", at: (-60, Feet), scale: Small) { small },
                new Prop(Pictures.Growing, at: (30, Feet)),
                new SceneObject("Tall", at: (126, Feet), scale: Tall) { tall },
                new SceneObject("Grumo", at: (290, Feet), scale: 0.9f) { (Animals.Grumo with { Temper = Temper.Surprised }).View(flip: true) })),
            new TutorialPage(tutorial, Texts.Get("wrong"), TutorialPage.Window(
                new Prop(Pictures.Wall),
                Card(-290, Pictures.Small(Pen.Draw(Things.Loaf))), new Prop(Ui.Wrong, at: (-224, 70), scale: 1.3f),
                TutorialPage.LeadsTo(at: (-190, -20), 0.8f),
                new Prop(Why.Heart, at: (10, 0), scale: 1.3f) { new Sway(6) },
                new Prop(Pictures.Stack(2), at: (240, Feet), scale: 0.7f),
                new SceneObject("Grumo", at: (240, Feet + 2 * 0.7f * BoxTower.BoxHeight), scale: 0.95f) { new Swing { Vertical = 7, Frequency = 8 }, Animals.Grumo.View(flip: true) })),
        ];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Yard.Music) }, new Canvas { tutorial, tutorial.m_panels });
    }

    static SceneObject Card(float x, Picture picture, float y = 10) => new("Card", at: (x, y)) { new Prop(Pictures.Cards[1], scale: 0.74f), new Prop(picture, at: (0, 6)) };

    /// <summary>A sheep is asked for: the face goes to the card that shows one, then the green button is pressed.</summary>
    static SceneObject[] Choose(Image face)
    {
        const float Cards = 44, Below = -86, Size = 0.76f, Seen = 1.4f;
        var home = new Vector2(60, Below);
        var token = new SceneObject("Token", scale: Size) { face };
        SceneObject lands = new("Lands", at: (-120, -26)), yes = new Prop(RoundButton.Look(Icon.Check, Olive), at: (290, Below + 6), scale: 0.74f), right = new Prop(Ui.Right, at: (-56, 88), scale: 1.2f);
        return
        [
            new Prop(Ui.Centred(Pictures.Asked(Animals.Sheep.Head), 150), at: (-290, 40)),
            Card(-120, Pictures.Small(Animals.Sheep.Standing), Cards), Card(70, Pictures.Small(Pen.Draw(Things.Loaf)), Cards), Card(260, Pictures.Small(Pen.Draw(Things.Boat)), Cards),
            lands, token, yes, right, new GuidedHand(Show),
        ];

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            token.Position = home;
            (yes.Active, right.Active) = (false, false);
            yield return hand.Drag(token, lands);
            yes.Active = true;
            yield return hand.Tap(yes);
            (yes.Active, right.Active) = (false, true);
            yield return Wait.RealSeconds(Seen);
        }
    }
}
