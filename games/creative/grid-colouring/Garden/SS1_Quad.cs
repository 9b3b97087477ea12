namespace Kelmo.Games.JardimDeSalomao;

/// <summary>A flower bed.</summary>
sealed class SS1_Quad(Image flowers) : Component
{
    /// <summary>The digit of the colour that is planted here.</summary>
    public string colorInfo = "0";

    /// <summary>Shakes its head: something else belongs here.</summary>
    public SceneObject Wrong => Object.Children[0];

    /// <summary>Shines in the colour that belongs here.</summary>
    public SceneObject Hint => Object.Children[1];

    public void Plant(int color)
    {
        colorInfo = $"{color}";
        flowers.Picture = Pictures.Beds[color];
    }

    public static SceneObject Make(Vector2 at)
    {
        var flowers = new Image(Pictures.Beds[0]) { Touchable = true };
        return new SceneObject("Bed", at)
        {
            flowers, new SS1_Quad(flowers),
            new Prop(Pictures.Mole, name: "Mole", active: false), new Prop(Pictures.Hints[0], name: "Hint", active: false),
        };
    }
}
