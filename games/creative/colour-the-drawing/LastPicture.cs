namespace Kelmo.Games.ColourTheDrawing;

/// <summary>All that was coloured is at home in the garden now: in the sky, in the river, and behind the snail on its leaf.</summary>
static class LastPicture
{
    static readonly IReadOnlyList<string> ofTheSky = ["Sun with rays", "Moon", "Star", "Lightning"], ofTheWater = ["Whale", "Wave", "Great fish", "Crocodile"];

    /// <summary>Their middle, and how high they are; the farthest first.</summary>
    static readonly (float X, float Y, float High)[]
        sky = [(-500, 150, 140), (525, 165, 120), (405, 120, 84), (-380, 120, 90)],
        water = [(0, -112, 104), (-196, -128, 84)],
        land = [(-330, -8, 150), (560, -40, 80), (452, -62, 92), (300, -92, 104), (-480, -100, 112)],
        leaf = [(-540, -262, 122), (-378, -252, 130), (-222, -256, 112), (-72, -250, 122), (70, -246, 126), (330, -140, 92), (-590, -30, 84), (170, -130, 84)];

    public static void Build(Scene scene)
    {
        string[] all = [.. ACERTEASCORES_LevelSettings.Read().SelectMany(level => level.pictures)];
        string[] above = [.. all.Where(ofTheSky.Contains)], wet = [.. all.Where(ofTheWater.Contains).Take(water.Length)];
        string[] others = [.. all.Except(above).Except(wet).OrderByDescending(name => name.Contains("tree") || name == "Palm")];
        scene.Add(
        [
            Glade.View(new Image(), guests: false),
            .. above.Zip(sky, Living), .. wet.Zip(water, Living), .. others.Zip(land, Living),
            new Prop(Pictures.Edge, at: (0, -326), scale: 1.1f),
            .. others.Skip(land.Length).Zip(leaf, Living),
            new Person(Cast.Nuva, at: (226, -322), scale: 1.3f, Gesture.Cheer),
            new SceneObject("Snail", at: (440, -316), scale: 2.1f) { new AnimalView(Animals.Snail with { Shell = Sun }) },
        ]);
    }

    static Sitter Living(string name, (float X, float Y, float High) place)
    {
        var sitter = new Sitter(name, place.High) { Position = new Vector2(place.X, place.Y) };
        sitter.Live();
        return sitter;
    }
}
