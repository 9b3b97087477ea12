/*
 * Builds the three tutorial pages and hands them to a TutorialController, which loads Level1 after
 * the last one. The first two pictures are looping films: Told runs a clock, and a callback works
 * out every position from the present second alone, so the jump back to 0 leaves nothing behind.
 * The third picture has no such clock.
 */
namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Three pages: aim and pull, where a seed grows, and where not.</summary>
static class TutorialScene
{
    const float Ground = -88;

    public static void Build(Scene scene)
    {
        // Each page is given the controller, so it has to exist before its panels are filled in.
        var tutorial = new TutorialController();
        SceneObject[] pictures = [Aiming(), Growing(), Losing()];
        tutorial.m_panels = [.. pictures.Select((picture, i) => new TutorialPage(tutorial, Texts.Get($"page.{i + 1}"), picture))];
        scene.Add(new Prop(Pictures.Afternoon), new Canvas { tutorial, tutorial.m_panels });
    }

    /// <summary>A finger lifts the barrel, then it pulls the lever, and the seed flies.</summary>
    static SceneObject Aiming()
    {
        // In seconds: the barrel rises from 0.3 to 1.6, the hand leaves it at 1.7, grips the lever
        // at 2.3 and has pulled it at 2.6, when the seed flies.
        const float Cycle = 4.8f, Grips = 2.3f, Pulls = 2.6f, Flat = 4, Steep = 22, Reach = 210;
        Vector2 axle = new(-30, Ground + Pictures.Axle), foot = new(-290, -60);
        SceneObject barrel = new("Barrel", at: (axle.X, axle.Y)) { new Prop(Pictures.Barrel) }, seed = new Prop(Pictures.Flyer, scale: 0.9f);
        SceneObject lever = Lever.Look(at: (foot.X, foot.Y), scale: 1), handle = lever.Child("Handle")!;
        SceneObject pointing = new Prop(PointingHand.Look(pressing: false)), pressing = new Prop(PointingHand.Look(pressing: true)),
            hand = new("Hand") { pointing, pressing };
        return Window(seed, barrel, new Prop(Pictures.Carriage, at: (axle.X, axle.Y)), lever, hand, Told(Cycle, now =>
        {
            // Before the shot flown is negative, and the lines below use its sign to tell the two
            // phases apart.
            float turned = Ease.InOutSine(Math.Clamp((now - 0.3f) / 1.3f, 0, 1)), flown = now - Pulls;
            barrel.Angle = float.Lerp(Flat, Steep, turned);
            Vector2 aim = Towards(barrel.Angle);
            // Goes down in the last eighth of a second before the shot: flown -0.125 gives 0,
            // -0.0625 gives half, 0 gives 1. It springs up 0.8 seconds after the shot, when the
            // hand lets go at 3.4.
            handle.Angle = Lever.Up + (Lever.Down - Lever.Up) * Math.Clamp(flown * 8 + 1, 0, 1) * (flown < 0.8f ? 1 : 0);
            Vector2 knob = foot + Lever.Long * Towards(90 + handle.Angle);
            // The goal is the moving knob, so once the hand has arrived it goes down with the
            // lever.
            hand.Position = Vector2.Lerp(axle + Reach * aim, knob, Ease.InOutSine(Math.Clamp((now - 1.7f) / (Grips - 1.7f), 0, 1)));
            pressing.Active = now < 1.7f || (now > Grips && now < 3.4f);
            pointing.Active = !pressing.Active;
            // Waits 104 from the axle, then flies straight on while falling: after half a second
            // it is 384 along the aim and 65 below it.
            seed.Position = axle + (flown < 0 ? 104 : 104 + 560 * flown) * aim - new Vector2(0, flown < 0 ? 0 : 260 * flown * flown);
            seed.Angle = barrel.Angle - 90;
        }));
    }

    /// <summary>Over the hay and into good soil.</summary>
    static SceneObject Growing()
    {
        const float Cycle = 4, Lands = 1.6f;
        Vector2 from = new(-200, -10), to = new(220, Ground + 20);
        SceneObject seed = new Prop(Pictures.Flyer), good = new Prop(Ui.Right, at: (320, 76), scale: 1.4f);
        SceneObject wheat = new("Wheat", at: (to.X, Ground))
        {
            new Prop(Pictures.Wheat, at: (-40, 0)), new Prop(Pictures.Wheat, at: (40, 0)), new Prop(Pictures.Wheat, scale: 1.2f),
        };
        SceneObject field = new Prop(Terraces.Piece('=', 260), at: (to.X, Ground)), hay = new Prop(Pictures.Hay, at: (0, Ground - 6));
        return Window(field, hay, seed, new Prop(Pictures.Cannon, at: (-270, Ground), scale: 0.95f), wheat, good, Told(Cycle, now =>
        {
            float way = Math.Clamp((now - 0.4f) / (Lands - 0.4f), 0, 1), grown = Math.Clamp((now - Lands) / 0.6f, 0, 1);
            seed.Active = way < 1;
            // The added arc is 0 at both ends and 95 half way, so the seed starts and lands
            // exactly at from and to.
            seed.Position = Vector2.Lerp(from, to, way) + new Vector2(0, 380 * way * (1 - way));
            seed.Angle = float.Lerp(-40, -150, way);
            wheat.Scale = new Vector2(Ease.OutBack(grown));
            good.Active = grown >= 1;
        }));
    }

    static SceneObject Losing() => Window([.. new[] { 'p', 'o', 't' }.Select((soil, i) => new SceneObject("Soil", at: (i * 236 - 236, Ground))
    {
        new Prop(Terraces.Piece(soil, 200)),
        new SceneObject("Seed", at: (0, soil == 'p' ? 26 : 78)) { new Sway(8), new Prop(Pictures.SadSeed, scale: 1.3f) },
        new Prop(Ui.Wrong, at: (66, 150), scale: 1.2f),
    })]);

    static SceneObject Told(float seconds, Action<float> show)
    {
        // Each film keeps its own clock in this captured variable. The remainder carries over what
        // a frame runs past the end, so the loop doesn't drift.
        float now = 0;
        return new SceneObject("Time") { new EachFrame(() => show(now = (now + Time.RealDelta) % seconds)) };
    }

    static Vector2 Towards(float degrees)
    {
        // SinCos gives the sine first. 0 degrees points right, 90 points up.
        var (up, along) = MathF.SinCos(degrees * MathF.PI / 180);
        return new Vector2(along, up);
    }

    static SceneObject Window(params SceneObject[] things) => TutorialPage.Window([new Prop(Pictures.Afternoon, at: (0, 66), scale: 0.62f), .. things]);
}

public sealed class TutorialController : PageTurner
{
    public void NextScreen() => NextPanel();

    protected override void OnLastPanelDone()
    {
        // Forget comes before the load, so it is done by the time Level1 builds its own
        // GameController.
        GameController.Forget();
        Scenes.Load("Level1");
    }
}
