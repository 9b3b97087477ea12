namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>What the pages before a level have in common.</summary>
static class Pages
{
    /// <summary>The feet of what stands in a page's window.</summary>
    public const float Ground = -112;

    public static bool IsFirst => SPJT1_GameController.Level == 1;

    public static void Show(Scene scene, PageTurner turner, params TutorialPage[] pages)
    {
        turner.m_panels = [.. pages];
        scene.Add(new Canvas { turner, pages });
    }

    public static void Follow(string page, string next)
    {
        Scenes.Remove(page);
        Scenes.Add(next);
    }

    public static Prop Sheaf(Picture look, float x) => new(look, at: (x, Ground));
}
