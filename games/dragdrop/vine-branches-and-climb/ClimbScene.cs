/*
 * Builds the climb: random items up the tower, the wall, the buttons and counters, and the game
 * component that ties them together. The buttons and the idle help call the game through a
 * variable that is filled after they are made. Items are created first, handed to the game, and
 * then placed in the scene as the same objects.
 */
namespace Kelmo.Games.Videira1;

/// <summary>The second half: up to the top of the tower, in full sun.</summary>
static class ClimbScene
{
    /// <summary>
    /// Items are 10 / 3, about 3.33 units, apart: 4.5, 7.83, 11.17 and so on.
    /// </summary>
    const float FirstItem = 4.5f, Distance = Tower.Stretch / 3, Top = 99;

    public static void Build(Scene scene)
    {
        // Half of 10 is 5, so the screen shows just one stretch.
        Camera.HalfHeight = Tower.Stretch / 2;
        var time = new Label("", Plate.Style);
        HeartRow hearts = TopRow.Hearts(VR1_KiroManager.Lives);
        var clock = new Timer { TextSink = time };
        Tally grapes = new(Pictures.Grapes, Place.Bottom(236, x: 170)), dry = new(Pictures.DryBranch, Place.Bottom(236, x: -170));      // each on its button: above they would hide what comes
        EndPanel noLives = LastPicture.Lost("VR1_Game2", "lost.climb", Why.Hearts, LastPicture.Scissors), noTime = LastPicture.Lost("VR1_Game2", "lost.time", Why.Time, LastPicture.Scissors);
        SceneObject kiro = Tower.Kiro(feet: -2.5f, size: 2.05f);
        // (99 - 6 - 4.5) / 3.33 is 26.55, cut to 26 items; the last hangs at about 87.8, well
        // below the parapet at 99.
        VR1_Item[] items = [.. Enumerable.Range(0, (int)((Top - 6 - FirstItem) / Distance)).Select(_ => new VR1_Item(Chance.Whole(0, 100) < 50))];
        var top = new SceneObject("At the top", at: (0, Top), scale: Tower.Pixel, active: false, order: -12)
        {
            new Person(Cast.Peter, at: (-215, -60), scale: 1.8f, Gesture.Cheer), new Person(Cast.Grandmother, at: (215, -60), scale: 1.8f, Gesture.Wave),
            new Person(Cast.Kiro, at: (0, -40), scale: 2, Gesture.Cheer),
        };
        // The lambdas below capture the variable, not its value, so they find the game once it is
        // assigned; none may run before that.
        VR1_KiroManager game = null!;
        SceneObject cut = new("Cut", Place.Bottom(118, x: -170)) { new CardButton(Pictures.Scissors, Texts.Get("cut"), Sky, () => game.Cut(), width: 290, height: 190) { Key = Key.Left, AtOnce = true, Sound = null } };
        SceneObject pick = new("Pick", Place.Bottom(118, x: 170)) { new CardButton(Pictures.Basket, Texts.Get("pick"), Olive, () => game.Collect(), width: 290, height: 190) { Key = Key.Right, AtOnce = true, Sound = null } };
        SceneObject left = TopRow.Clock(time);
        Slide(hearts, new(0, 200), 1);
        Slide(left, new(0, 200), 1);
        Slide(grapes, new(0, -320), 1);
        Slide(dry, new(0, -320), 1);
        Slide(cut, new(0, -320), 1);
        Slide(pick, new(0, -320), 1);
        // The game and the clock are put into the scene beside this object, not in it, so hiding
        // it leaves them running.
        var display = new SceneObject("Display") { new Prop(Pictures.Haze, at: Place.Top(0)), TopRow.Pause("VR1_Game2"), hearts, left, cut, pick, grapes, dry };
        game = new VR1_KiroManager { Hearts = hearts, Clock = clock, Grapes = grapes, Branches = dry, NoLives = noLives, NoTime = noTime, Kiro = kiro, Display = display, AtTop = top, Items = items };
        scene.Add(
        [
            new SceneObject("Music") { new BackgroundMusic(Tower.Music) },
            Tower.Sky(Scenery.TallHeaven),
            top,
            new Prop(Pictures.LastStretch, at: (0, VR1_KiroManager.VineCount * Tower.Stretch), scale: Tower.Pixel) { Order = -11 },
            new Prop(Pictures.Parapet, at: (0, Top), scale: Tower.Pixel) { Order = -11 },
            .. Enumerable.Range(0, VR1_KiroManager.VineCount).Select(i => Tower.Part(i * Tower.Stretch, Pictures.SunnyWall, i, windowY: -0.4f)),
            .. items.Select((item, i) => Placed(item, FirstItem + i * Distance)),
            kiro,
            new Canvas
            {
                new SceneObject("Game") { game, clock }, display,
                new SceneObject("Help") { IdleHelp.HowToChoose([cut, pick], () => game.Touched is not null, first: 1) },
                noLives, noTime,
            },
        ]);
    }

    static void Slide(SceneObject it, Vector2 from, float delay) => it.Add(new SlidesIn(from, delay));

    static SceneObject Placed(VR1_Item item, float y)
    {
        // A draw of 0 gives -1, the left side, and 1 gives the right.
        float side = Chance.Whole(0, 2) * 2 - 1;
        var placed = item.At(new Vector2(side * 1.5f, y));
        // Branch pictures grow to the right, so a negative width mirrors those on the left.
        placed.Scale = new Vector2(side, 1) * Tower.Pixel;
        return placed;
    }
}
