namespace Kelmo.Games.ColourTheDrawing;

/// <summary>A drop that hangs from the leaf. Wherever it falls, another one grows at its place.</summary>
sealed class ColourDrop : SceneObject
{
    const float Grows = 1;

    readonly SceneObject look;
    readonly SpokenText voice;

    public ColourDrop(SignedColour colour, float x) : base($"Drop {colour.Name}", at: (x, Glade.Top - Pictures.RoofAt(x) + 8 - Pictures.DropHeight / 2))
    {
        Colour = colour;
        Look = Pictures.Drops[colour];
        Add(look = new SceneObject("Look", at: (0, Pictures.DropHeight / 2)) { new Image(Look) { Touchable = true }, new Sway(3, 2.6f) });
        Add(voice = new SpokenText(Texts.Get(colour.Term)) { WaitsToBeAsked = true });
    }

    public SignedColour Colour { get; }

    public Picture Look { get; }

    /// <summary>The question asks for a colour, so who picks one up hears its name.</summary>
    public void SayColour() => voice.Say();

    /// <summary>What hangs there from now on is new.</summary>
    public void Regrow()
    {
        look.Scale = default;
        look.ScaleTo(1, Grows).After(0.3f);
    }
}
