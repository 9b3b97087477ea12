namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>A heavy load, two sailors, and the cheese.</summary>
static class MenuScene
{
    static readonly AudioClip
        hold = Sounds.Music("laboratory", new Dress(Shift: -5, Pace: 1.08f, Lead: "oud")), deck = Sounds.Music("praise", new Dress(Shift: -3, Lead: "oud"));

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Manager")
            {
                new NP1_GameManager
                {
                    menuTheme = hold, gameTheme = hold, victoryTheme = deck,
                    Title = Texts.All("title"),
                },
            },
            new Prop(Pictures.WholeHold),
            new Prop(Pictures.Stack, at: (430, -336), scale: 1.3f), new Prop(Pictures.Stack, at: (-440, -336), scale: 1.3f),
            new SceneObject("Plank", at: (0, -94), scale: 1.15f)
            {
                Sailors.WithPlank(), new Prop(Pictures.Cheese, at: (0, 58), scale: 1.2f) { new Sway(9, 1.3f) },
            },
            new StartMenu(new NP1_StartEndGame()));
    }
}
