namespace Kelmo.Games.ColourTheDrawing;

/// <summary>A drop that hangs from the leaf. Wherever it falls, another one grows at its place.</summary>
sealed class ColourDrop : SceneObject
{
    const float Grows = 1;

    readonly SceneObject look;

    public ColourDrop(SignedColour colour, float x) : base($"Drop {colour.Name}", at: (x, Glade.Top - Pictures.RoofAt(x) + 8 - Pictures.DropHeight / 2))
    {
        Colour = colour;
        Look = Pictures.Drops[colour];
        Add(look = new SceneObject("Look", at: (0, Pictures.DropHeight / 2)) { new Image(Look) { Touchable = true }, new Sway(3, 2.6f) });
    }

    public SignedColour Colour { get; }

    public Picture Look { get; }

    /// <summary>What hangs there from now on is new.</summary>
    public void Regrow()
    {
        look.Scale = default;
        look.ScaleTo(1, Grows).After(0.3f);
    }
}
