namespace Kelmo.Games.FiguraMaluca;

/// <summary>How the game ends: the toys march through their land, each of them whole. Grumo, still wrongly put together, has tumbled over.</summary>
static class LastPicture
{
    static readonly Picture shadow = Pen.Draw(pen => pen.Shadow(0, 0, 120));

    public static void Build(Scene scene)
    {
        Toy[] toys = [.. Week.Now.Figures];
        Picture grumo = Toy.Mixed(ToyMaker.Grumo.Blocks[0], ToyMaker.King.Blocks[1], ToyMaker.Hen.Blocks[2]);
        scene.Add([
            new Prop(StoryLook.Now.LandAt(Daylight.Noon)),
            new Prop(shadow, at: (-437, -310)),
            new Prop(grumo, at: (-362, -262), scale: 0.42f) { Angle = 82 },
            .. toys.Select((toy, i) => new Prop(toy.Whole, at: (i * 165 - 250, -300 - i % 2 * 24), scale: 1.3f) { new Waddle(14) })]);
    }
}

/// <summary>The toys are looked at first, and the fair has fallen silent; then comes the party.</summary>
static class PartyScene
{
    public const string Name = "FIGURA_Parabens";

    public static void Build(Scene scene)
    {
        LastPicture.Build(scene);
        AppGradeManager.SaveInteraction();
        scene.Add(
            new SceneObject("Silence") { new WhenShown(() => AudioController.Instance.Stop(AudioController.SoundType.Music)) },
            new Canvas { new PartyAfter(seconds: 6) });
    }
}
