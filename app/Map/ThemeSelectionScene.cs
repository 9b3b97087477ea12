namespace Kelmo.App;

/// <summary>The land of the 52 themes. The child drags it up and down, taps a cloud and sees its story.</summary>
static class ThemeSelectionScene
{
    public const string Name = "ThemeSelection";

    public static void Build(Scene scene)
    {
        World.Current.Scenes.CloseGame();
        SceneObject land = Art.ThemeMap.Build();
        foreach (SceneObject piece in land.Tree())
            if (piece.Components.OfType<Image>().FirstOrDefault() is Image image) image.Touchable = true;      // the land can be dragged everywhere
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("home")) },
            new SceneObject("Map")
            {
                new CameraDrag { lockXAxis = true, maxHeigth = Art.ThemeMap.Highest },
                land,
                Enumerable.Range(1, Art.ThemeMap.Themes).Reverse().Select(Spot),
                new SceneObject("Help") { new IdleHelp(ShowCloud, first: 4, patience: 9) },
            },
            new Canvas
            {
                ThemeOptions.Build(),
                ThemeBanner.Card(),
            },
            FadeController.Cover());
    }

    /// <summary>The theme where he waits: the last one, at first the first one.</summary>
    static int Kiros => Math.Max(1, Preferences.GetInt(ThemeSpot.LastPlayed));

    /// <summary>For who looks at the land and does nothing: a hand taps Kiro's cloud, or another one when his can't be seen.</summary>
    static PointingHand? ShowCloud()
    {
        const float InSight = 560;
        if (Scenes.Find<ThemeBanner>() is not null || Scenes.Find<ThemeOptionsCanvas>() is { showingProfile: true }) return null;
        float Away(int theme) => MathF.Abs(Art.ThemeMap.Spot(theme).Y - Camera.Position.Y);
        int shown = Away(Kiros) < InSight ? Kiros : Enumerable.Range(1, Art.ThemeMap.Themes).MinBy(Away);
        return new PointingHand(Art.ThemeMap.Spot(shown) + new Vector2(20, -26));
    }

    static SceneObject Spot(int theme)
    {
        var cloud = new Image(Art.ThemeMap.Cloud) { Touchable = true };
        var number = new Label(theme.ToString(), Art.ThemeMap.Number(Art.ThemeMap.NumberColour));
        var spot = new ThemeSpot(theme) { _img = cloud, _Lbl = number, _lock = new Image(Art.ThemeMap.Lock) };
        var place = new SceneObject($"Theme {theme}", at: Art.ThemeMap.Spot(theme))
        {
            spot, cloud,
            new SceneObject("Number", at: (0, 3)) { number },
            new SceneObject("Lock", at: (0, 4), active: false) { spot._lock },
            new SceneObject("Landmark", at: Art.ThemeMap.Beside(theme) - Art.ThemeMap.Spot(theme) + new Vector2(0, 58)) { new TapArea(136, 124) },     // who can't read taps the ark
        };
        if (theme == Kiros) place.Add(Companion(place.X));
        return place;
    }

    /// <summary>Kiro stands where the child played last, and a tap on him leads there too.</summary>
    static SceneObject Companion(float cloud) => new("Kiro", at: (cloud > 0 ? -96 : 96, -34), scale: 0.72f)
    {
        new FigureView(Cast.Kiro, Gesture.Cheer),
        new SceneObject("Body", at: (0, 90)) { new TapArea(110, 180) },
    };
}
