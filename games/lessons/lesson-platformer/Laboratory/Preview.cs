using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// What Kiro does on the way, with the buttons for it: he runs and jumps to a lamp, his light makes somebody gloomy laugh, he is asked
/// something. He sees what takes hearts, too. At the end all of them are there, and what he can win.
/// </summary>
sealed class Preview : SceneObject
{
    const float Ground = -165, Flight = 0.7f, Seen = 2.2f, Start = -250, Bank = -96, Beyond = 60, Lamp = 220, OnBoard = 0.92f;

    static readonly Vector2 hand = new(-96, -20), middle = new(150, -50);

    static readonly Picture water = Pen.Draw(pen => pen.Fill(Shape.Box(-58, -4, 116, 24, 10), Lake, 5));

    /// <summary>In front of who has fallen in.</summary>
    static readonly Picture pond = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-120, -4, 240, 48, 16), Lake, 6);
        foreach (float side in new[] { -1f, 1 })
            foreach (var (x, y, size) in new[] { (58f, -26f, 10f), (78f, -50f, 8f), (92f, -20f, 7f) }) pen.Fill(Shape.Drop(side * x, y, size), Sky, 3);
    });

    readonly SceneObject runs, helps, hurts = new("Hurts") { IntoWater(-190), IntoSomebody(140) }, gloomy, glad, light = new Prop(Looks.Light, scale: 1.6f), asks = new Asking(), wins, day;
    readonly Person runner = new(PlayerLook.Kiro, at: (Start, Ground), scale: 1.15f, also: [Gesture.Run, Gesture.Jump, Gesture.Cheer], facesLeft: false);
    readonly Shown running = new(RoundButton.Look(Icon.Right, Denim, 52), -290), jumping = new(RoundButton.Look(Icon.Jump, Olive, 52), -172),
        throwing = new(SignButton.Look(Looks.DrawThrown, Pomegranate, 52), -290);

    /// <param name="prize">Nothing, when all has been won.</param>
    public Preview(Picture? prize) : base("Preview", scale: OnBoard)
    {
        gloomy = Gloomy(160, 1.4f);
        glad = Glad(160, 1.4f);
        day = Lit(Lamp, 1.05f);
        runs = new("Runs") { new Prop(Looks.DarkLamp, at: (Lamp, Ground), scale: 1.05f), day, new Prop(water, at: ((Bank + Beyond) / 2, Ground - 6)), runner, running, jumping };
        helps = new("Helps") { new Person(PlayerLook.Kiro, at: (-190, Ground), scale: 1.7f, Gesture.Throw), glad, gloomy, light, throwing };
        wins = new("Wins")
        {
            Lit(-285, 0.85f), Glad(285, 0.85f), new SceneObject("Lamb", at: (170, Ground), scale: 1.1f) { new AnimalView(Animals.Lamb) { FacesLeft = true } },
            new Person(PlayerLook.Kiro, at: (-160, Ground), scale: 1.5f, Gesture.Cheer),
        };
        if (prize is not null) wins.Add(Shining(prize));
        Add([runs, helps, hurts, asks, wins]);
        Add(new Teller(this));
    }

    /// <summary>A hand presses something on the board.</summary>
    public bool HasHand => runs.Active || helps.Active || asks.Active;

    static SceneObject Gloomy(float x, float size) => new("Gloomy", at: (x, Ground), scale: size)
    {
        new AnimalView(Pool.Grumo) { FacesLeft = true }, new SceneObject("Cloud", at: (-6, 166), scale: 0.7f) { new Image(Looks.Cloud) },
    };

    /// <summary>He hasn't jumped.</summary>
    static SceneObject IntoWater(float x) => new("Into water", at: (x, 0))
    {
        new Person(PlayerLook.Kiro with { Mood = Mood.Surprised }, at: (0, Ground - 20), scale: 1.25f, Gesture.Fall), new Prop(pond, at: (0, Ground + 16)), TakesHeart(0),
    };

    /// <summary>He hasn't thrown a light.</summary>
    static SceneObject IntoSomebody(float x) => new("Into somebody", at: (x, 0))
    {
        Gloomy(60, 1.15f), new Person(PlayerLook.Kiro with { Mood = Mood.Surprised }, at: (-74, Ground), scale: 1.25f, Gesture.Oops, facesLeft: false), TakesHeart(-84),
    };

    static SceneObject TakesHeart(float x) => new Prop(Ui.LostHeart, at: (x, 96), scale: 2.3f) { new PopIn(0.3f) };

    static SceneObject Glad(float x, float size) => new("Glad", at: (x, Ground), scale: size)
    {
        new SceneObject("Day", at: (0, 100), scale: 0.6f) { new Image(Looks.Glow) }, new AnimalView(Pool.Glad) { FacesLeft = true },
    };

    static SceneObject Lit(float x, float size) => new("Lit lamp", at: (x, Ground), scale: size)
    {
        new SceneObject("Glow", at: (18, 100)) { new Image(Looks.Glow) }, new Image(Looks.LitLamp),
    };

    static SceneObject Shining(Picture prize) => new("Prize", at: (24, 10), scale: 1.4f)
    {
        new SceneObject("Glow", scale: 0.6f) { new Image(Looks.Glow) }, new SceneObject("Look") { new Image(prize), new Sway(5) },
    };

    void Show(SceneObject part)
    {
        foreach (SceneObject it in new[] { runs, helps, hurts, asks, wins }) it.Active = it == part;
    }

    IEnumerator<Wait> Tell()
    {
        while (true)
        {
            Show(runs);
            day.Active = false;
            runner.Position = new Vector2(Start, Ground);
            runner.View.Do(Gesture.Idle);
            yield return Wait.Seconds(0.6f);
            running.IsPressed = true;
            runner.View.Do(Gesture.Run);
            yield return runner.SlideTo(new Vector2(Bank, Ground), 0.9f, Ease.Linear);
            (running.IsPressed, jumping.IsPressed) = (false, true);
            runner.View.Do(Gesture.Jump);
            yield return runner.SlideTo(new Vector2((Bank + Beyond) / 2, Ground + 80), 0.4f, Ease.OutQuad);
            yield return runner.SlideTo(new Vector2(Beyond + 40, Ground), 0.4f, Ease.InQuad);
            jumping.IsPressed = false;
            day.Active = true;
            runner.View.Do(Gesture.Cheer);
            yield return Wait.Seconds(Seen);

            Show(helps);
            (gloomy.Active, glad.Active, light.Active, throwing.IsPressed) = (true, false, true, false);
            light.Position = hand;
            yield return Wait.Seconds(0.7f);
            throwing.IsPressed = true;
            yield return Wait.Seconds(0.3f);
            yield return light.SlideTo(middle, Flight, Ease.InSine);
            (gloomy.Active, glad.Active, light.Active, throwing.IsPressed) = (false, true, false, false);
            yield return Wait.Seconds(Seen);

            Show(hurts);
            yield return Wait.Seconds(Seen);

            Show(asks);
            yield return Wait.Seconds(Asking.Seconds);
            if (wins.Child("Prize") is null) continue;
            Show(wins);
            yield return Wait.Seconds(Seen);
        }
    }

    /// <summary>A button of the game along the upper edge, and the hand that presses it.</summary>
    sealed class Shown : SceneObject
    {
        readonly SceneObject button, finger = new Prop(PointingHand.Look(pressing: true), at: (12, -14), scale: 0.8f, active: false);

        public Shown(Picture look, float x) : base("Button", at: (x, 138))
        {
            Add(button = new Prop(look));
            Add(finger);
        }

        public bool IsPressed { set => (finger.Active, button.Scale) = (value, new Vector2(value ? 0.88f : 1)); }
    }

    sealed class Teller(Preview preview) : Component
    {
        protected override void OnEnabled() => Run(preview.Tell());
    }
}
