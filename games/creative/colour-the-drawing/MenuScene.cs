namespace Kelmo.Games.ColourTheDrawing;

/// <summary>A drop is about to fall, and the snail looks up.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        SignedColour[] colours = [SignedColour.Red, SignedColour.Blue, SignedColour.Green];
        scene.Add(
            new SceneObject("Manager") { new ACERTEASCORES_GameManager { menuTheme = Glade.Music, Title = Texts.All("title") } },
            Glade.View(new Image()), Glade.Roof(), Glade.Floor(),
            new SceneObject("Drops") { colours.Select((colour, i) => new ColourDrop(colour, new[] { -460f, 460, 572 }[i])) },
            new SceneObject("Snail", at: (-330, Glade.Ground - 14), scale: 3.6f) { new AnimalView(Animals.Snail with { Shell = Sun }) },
            new Nuva(at: (400, Glade.Ground), scale: 1.9f),
            new StartMenu(new ACERTEASCORES_StartEndGame()));
    }
}
