namespace Kelmo.Games.FiguraMaluca;

/// <summary>How the game ends: the toys march out of the shop's door, each of them whole. Last comes Grumo, still wrongly put together.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        Toy[] toys = [.. Week.Now.Figures];
        Picture grumo = Toy.Mixed(ToyMaker.Grumo.Blocks[0], ToyMaker.King.Blocks[1], ToyMaker.Hen.Blocks[2]);
        scene.Add([
            new Prop(Pictures.Street(StoryLook.Now)),
            new Prop(grumo, at: (-495, -290), scale: 0.45f) { new Waddle(14) },
            .. toys.Select((toy, i) => new Prop(toy.Whole, at: (i * 165 - 330, -300 - i % 2 * 24), scale: 1.2f) { new Waddle(14) })]);
    }
}

/// <summary>The toys are looked at first, then comes the party.</summary>
static class PartyScene
{
    public const string Name = "FIGURA_Parabens";

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        AppGradeManager.SaveInteraction();
        scene.Add(new Canvas { new PartyAfter(seconds: 6) });
    }
}
