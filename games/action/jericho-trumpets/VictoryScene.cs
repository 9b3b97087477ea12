/*
 * Builds the closing scene and hands its pieces to MJ1_VictoryScene, which runs the fall. Plain
 * and smoke start inactive, and that component wakes them; Billow then shapes the smoke from the
 * motion's progress.
 */
namespace Kelmo.Games.MurosDeJerico;

/// <summary>Behind the dust lies an open plain, and Rahab's house stands.</summary>
static class VictoryScene
{
    const float SmokeSeconds = 2.4f, ArrowAfter = 3, PuffSize = 1.6f;

    public static void Build(Scene scene)
    {
        var wall = new City(top: 236, new Image(Pictures.Cracks[^1]), -2.5f);
        var plain = new SceneObject("Plain", active: false) { LastPicture.Plain() };
        SceneObject title = new("Title", at: (0, 34)) { new Label(Texts.Get("fallen"), Ui.Title(60)) };
        var words = new SceneObject("Text", at: Place.Top(110))
        {
            new Image(Pen.Draw(pen => Wood.Box(pen, 860, 170, 44, Milk, 8, gleam: false))), title,
            new SceneObject("Final", at: (0, -40)) { new Label(Texts.Get("final"), Ui.Reading(780, 38)), new SpokenText(Texts.Get("final")) },
        };
        // The switch's name must stay the same as in MJ1_VictoryScene's SetBool, or the smoke
        // won't billow.
        var smoke = new Animator { { "Destroy", true, new Motion(SmokeSeconds, Billow) } };
        var game = new MJ1_VictoryScene
        {
            smoke = smoke, wall = wall, destroyedWall = plain, text = words, title = title, fallSound = Sounds.Effect("walls-fall"),
        };
        // The puffs stand in three rows of five, the middle one shifted by 120: number 7 lies at
        // (120, 35).
        scene.Add(
        [
            wall, plain,
            new SceneObject("Smoke", active: false)
            {
                smoke,
                Enumerable.Range(0, 15).Select(i => new Prop(Pictures.Puff, at: ((i % 5 - 2) * 270 + i / 5 % 2 * 120, 130 - i / 5 * 95), scale: PuffSize)),
            },
            .. LastPicture.Winners(),
            new Canvas { game, words, TopRow.Home(), new SceneObject("On", WayOn.Corner) { new PopIn(ArrowAfter), new WayOn(game.FinishGame, at: default) } },
        ]);
    }

    /// <summary>Comes up at once and takes its time to go.</summary>
    static void Billow(SceneObject smoke, float t)
    {
        // Full until t is about 0.44, then fading to nothing at 1.
        smoke.Alpha = Math.Clamp((1 - t) * 1.8f, 0, 1);
        // Puffs start up to 0.45 / 7 of the motion apart. PuffSize is multiplied in again because
        // this replaces the scale set in Build.
        for (int i = 0; i < smoke.Children.Count; i++)
            smoke.Children[i].Scale = new Vector2(Ease.OutQuad(Math.Clamp(t * 7 - i % 4 * 0.15f, 0, 1)) * PuffSize * (0.7f + 0.3f * t + i % 3 * 0.15f));
    }
}
