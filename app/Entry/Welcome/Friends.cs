namespace Kelmo.App;

/// <summary>Kiro, Nuva and Miriam. They wave until somebody taps them, and then laugh and hop.</summary>
static class Friends
{
    /// <summary>One hand waves, the other one holds the large button.</summary>
    static readonly Gesture holding = new(0.8f, 6, (t, _) => Pose.Wave with { Left = new(-66 - Sway(t), -120), Right = new(66, -88) }, Loop: true);

    /// <summary>Looks over the button, with a hand high up.</summary>
    static readonly Gesture peeping = new(0.6f, 6, (t, _) => Pose.Wave with { Right = new(60 + Sway(t), -140) }, Loop: true);

    static readonly AudioClip[] laughs = [Sounds.Effect("boing"), Sounds.Effect("jump"), Sounds.Effect("pop")];

    /// <summary>In whole units, so that six frames need three pictures only: they are large, and the first screen must be there at once.</summary>
    static float Sway(float t) => MathF.Round(6 * MathF.Sin(t * MathF.Tau));

    /// <summary>Around the large button, which stands in their middle: he looks over it, they hold it out to the child.</summary>
    /// <param name="button">It lies before him, and their hands lie on its rim.</param>
    public static SceneObject AroundButton(params SceneObject[] button) => new("Friends")
    {
        Friend("Kiro", Cast.Kiro, new(0, -30), 2.45f, peeping, laughs[0]),
        button,
        Friend("Nuva", Cast.Nuva, new(-286, -168), 2.25f, holding, laughs[1]),
        Friend("Miriam", Cast.Miriam, new(286, -168), 2.25f, holding, laughs[2], facesLeft: true),
    };

    /// <summary>Above and beside it, in an upright window.</summary>
    public static SceneObject AboveButton() => new("Friends")
    {
        Friend("Kiro", Cast.Kiro, new(0, -150), 2.6f, Gesture.Wave, laughs[0]),
        Friend("Nuva", Cast.Nuva, new(-238, -400), 1.8f, Gesture.Wave, laughs[1]),
        Friend("Miriam", Cast.Miriam, new(238, -400), 1.8f, Gesture.Glad, laughs[2]),
    };

    static SceneObject Friend(string name, Figure figure, Vector2 at, float scale, Gesture gesture, AudioClip laugh, bool facesLeft = false)
    {
        var view = new FigureView(figure, gesture) { FacesLeft = facesLeft, Touchable = true };
        return new SceneObject(name, at, scale) { view, new Tickled(laugh, height: 0) { Also = () => view.Do(Gesture.Hop) } };
    }
}
