namespace Kelmo.Games.ColourTheDrawing;

/// <summary>All that was coloured is at home in the garden now: sun and moon in the sky, the whale in the river, and the others behind the snail on its leaf.</summary>
static class LastPicture
{
    /// <summary>Their middle, and how high they are; the farthest first.</summary>
    static readonly (string Name, float X, float Y, float High)[] afar =
    [
        ("Sun with rays", -500, 150, 140), ("Moon", 525, 165, 120), ("Star", 405, 120, 84), ("Cypress tree", -330, -8, 150), ("Grapes", 586, -46, 92), ("Vine leaf", 486, -36, 84),
        ("Pig", 300, -92, 104), ("Whale", 0, -112, 104), ("Crocodile", -196, -128, 84), ("Chick", -480, -100, 112),
    ];

    static readonly (string Name, float X, float Y, float High)[] onTheLeaf = [("Ladybird", -540, -262, 122), ("Frog", -378, -252, 140), ("Crown", -222, -256, 108), ("Heart", -72, -250, 122), ("Mushroom", 70, -246, 130)];

    public static void Build(Scene scene) => scene.Add(
    [
        Glade.View(new Image(), guests: false),
        .. afar.Select(Living),
        new Prop(Pictures.Edge, at: (0, -326), scale: 1.1f),
        .. onTheLeaf.Select(Living),
        new Person(Cast.Nuva, at: (226, -322), scale: 1.3f, Gesture.Cheer),
        new SceneObject("Snail", at: (440, -316), scale: 2.1f) { new AnimalView(Animals.Snail with { Shell = Sun }) },
    ]);

    static Sitter Living((string Name, float X, float Y, float High) it)
    {
        var sitter = new Sitter(it.Name, it.High) { Position = new Vector2(it.X, it.Y) };
        sitter.Live();
        return sitter;
    }
}
