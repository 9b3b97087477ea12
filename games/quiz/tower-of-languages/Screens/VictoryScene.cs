namespace Kelmo.Games.TorreDeBabel2;

/// <summary>The builders stand in front of a large sheet that none of them can read. The word book can.</summary>
static class VictoryScene
{
    /// <summary>God, the people, their tower, how they spoke, what came of it.</summary>
    static readonly int[] told = [0, 2, 3, 6, 9, 10];

    public static void Build(Scene scene)
    {
        TB2_Victory victory = null!;
        var text = new Label("", new TextStyle(48, Cocoa, Weight.SemiBold) { Width = 560, Height = 352 });
        var on = new WayOn(() => victory.GoEnd(), WayOn.Corner) { Active = false };
        var translate = new SceneObject("Translate", at: (0, -500)) { new Beckon(every: 1.2f), new SceneObject("Book") { new Image(Pictures.ClosedBook) { Touchable = true }, new Tap(() => victory.Transic()) } };
        var end = new EndPanel(Texts.Get("title"), Texts.Get("end"), next: () => victory.FinishGame(), shows: EndPanel.Window(LastPicture.Small()));
        victory = new TB2_Victory { text = text, button = on, end = end, buttonDestroy = translate };
        scene.Add(
            new SceneObject("Orientation") { new SceneOrientation { screenOrientation = ScreenOrientation.Portrait } },
            Heights.Build(),
            new Prop(Pictures.Section, at: (0, -330 - Pictures.SectionHeight / 3 * 2)),
            new SceneObject("Builders") { Pictures.Builders.Select((builder, i) => new Person(builder with { InRight = null }, at: (-255 + i * 170, -322), scale: 1.15f, i % 2 == 0 ? Gesture.Think : Gesture.Wave)) },
            Heights.NearClouds(),
            new Canvas
            {
                new Prop(Pictures.Sheet, at: (0, 225)), new SceneObject("Text", at: (0, 268)) { text },
                new SceneObject("Told in pictures", at: (0, 24)) { told.Select((word, i) => new Prop(WordSigns.All[word], at: ((i - (told.Length - 1) / 2f) * 100, 0), scale: 0.82f) { new PopIn(0.3f + i * 0.25f) }) },
                translate, on, TopRow.Home(), new SceneObject("Victory") { victory }, end,
            });
    }
}
