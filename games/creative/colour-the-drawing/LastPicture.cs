namespace Kelmo.Games.ColourTheDrawing;

/// <summary>All that was coloured marches along the leaf's edge behind the snail.</summary>
static class LastPicture
{
    const int InFront = 7;

    public static void Build(Scene scene)
    {
        string[] all = [.. ACERTEASCORES_LevelSettings.Read().SelectMany(level => level.pictures)];
        scene.Add(
        [
            Glade.View(new Image(), guests: false),
            new Prop(Pictures.Edge, at: (0, -150)),
            .. all[InFront..].Select((name, i) => Marching(name, 104, new Vector2(i * 150 - 525, -86 + Pictures.EdgeAt(i * 150 - 525)))),
            new Prop(Pictures.Edge, at: (0, -326), scale: 1.1f),
            .. all[..InFront].Select((name, i) => Marching(name, 132, new Vector2(i * 140 - 560, -246 + Pictures.EdgeAt(i * 140 - 560)))),
            new SceneObject("Snail", at: (480, -316), scale: 2.1f) { new AnimalView(Animals.Snail with { Shell = Sun }) },
        ]);
    }

    static Sitter Marching(string name, float high, Vector2 at)
    {
        var it = new Sitter(name, high) { Position = at };
        it.Live();
        return it;
    }
}
