namespace Kelmo.Games.DoisFundamentos;

/// <summary>The house on the rock has its lamp lit, and both men live there now. Of the other only a leaning chimney is left, and a crab.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Bay.Clean),
        new Prop(House.Lit, at: (Bay.RockX - 30, Bay.Ground)),
        new Prop(Pictures.LastChimney, at: (-470, Bay.Ground - 20), scale: 1.5f),
        new Person(Cast.FoolishBuilder, at: (-230, Bay.Ground - 40), scale: 1.35f, Gesture.Cheer, facesLeft: false),
        new Person(Cast.WiseBuilder with { Mood = Mood.Laugh }, at: (20, Bay.Ground - 40), scale: 1.35f, Gesture.Welcome),
        Bay.Surf(() => 0.05f));
}
