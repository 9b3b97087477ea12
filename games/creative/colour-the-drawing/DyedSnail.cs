namespace Kelmo.Games.ColourTheDrawing;

/// <summary>The snail, whose shell takes on the colour of every drop that falls.</summary>
sealed class DyedSnail : SceneObject
{
    readonly Dictionary<SignedColour, SceneObject> looks;

    public DyedSnail(Place at, float scale) : base("Snail", at, scale)
    {
        looks = SignedColour.All.ToDictionary(colour => colour, colour => new SceneObject(colour.Name, active: false)
        {
            new AnimalView(Animals.Snail with { Shell = colour.Colour }),
        });
        foreach (SceneObject look in looks.Values) look.IsFarOff = true;
        Add(looks.Values);
        looks[SignedColour.White].Active = true;
    }

    public void Wear(SignedColour colour)
    {
        foreach (var (own, look) in looks) look.Active = own == colour;
        this.PunchScale(new Vector2(0.15f), 0.5f);
    }
}
