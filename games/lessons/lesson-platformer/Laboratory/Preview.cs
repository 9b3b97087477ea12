using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>What Kiro does, and what for, one after the other: his light makes somebody gloomy laugh, he is asked something, and at the end he can win something.</summary>
sealed class Preview : SceneObject
{
    const float Ground = -165, Flight = 0.7f, Seen = 2.2f;

    static readonly Vector2 hand = new(-96, -20), middle = new(150, -50);

    readonly SceneObject helps, gloomy, glad, light = new Prop(Looks.Light, scale: 1.6f), asks = new Asking(), wins;

    /// <param name="prize">Nothing, when all has been won.</param>
    public Preview(Picture? prize) : base("Preview")
    {
        gloomy = new("Gloomy", at: (160, Ground), scale: 1.4f)
        {
            new AnimalView(Pool.Grumo) { FacesLeft = true }, new SceneObject("Cloud", at: (-6, 166), scale: 0.7f) { new Image(Looks.Cloud) },
        };
        glad = new("Glad", at: (160, Ground), scale: 1.4f)
        {
            new SceneObject("Day", at: (0, 100), scale: 0.6f) { new Image(Looks.Glow) }, new AnimalView(Pool.Glad) { FacesLeft = true },
        };
        helps = new("Helps") { new Person(PlayerLook.Kiro, at: (-190, Ground), scale: 1.7f, Gesture.Throw), glad, gloomy, light };
        wins = new("Wins") { new Person(PlayerLook.Kiro, at: (-170, Ground), scale: 1.7f, Gesture.Cheer) };
        if (prize is not null) wins.Add(Shining(prize));
        Add([helps, asks, wins]);
        Add(new Teller(this));
    }

    static SceneObject Shining(Picture prize) => new("Prize", at: (130, -14), scale: 1.6f)
    {
        new SceneObject("Glow", scale: 0.6f) { new Image(Looks.Glow) }, new SceneObject("Look") { new Image(prize), new Sway(5) },
    };

    IEnumerator<Wait> Tell()
    {
        while (true)
        {
            (helps.Active, asks.Active, wins.Active) = (true, false, false);
            (gloomy.Active, glad.Active, light.Active) = (true, false, true);
            light.Position = hand;
            yield return Wait.Seconds(1);
            yield return light.SlideTo(middle, Flight, Ease.InSine);
            (gloomy.Active, glad.Active, light.Active) = (false, true, false);
            yield return Wait.Seconds(Seen);
            (helps.Active, asks.Active) = (false, true);
            yield return Wait.Seconds(Asking.Seconds);
            if (wins.Child("Prize") is null) continue;
            (asks.Active, wins.Active) = (false, true);
            yield return Wait.Seconds(Seen);
        }
    }

    sealed class Teller(Preview preview) : Component
    {
        protected override void OnEnabled() => Run(preview.Tell());
    }
}
