namespace Kelmo.App;

/// <summary>The land of the 52 themes, as wide as the window. The child pushes it up and down, taps a story and sees what it is.</summary>
static class ThemeSelectionScene
{
    public const string Name = "ThemeSelection";

    /// <summary>Of a theme: all that may be meant by a tap on its story.</summary>
    static readonly Vector2 room = new(286, 310);

    public static void Build(Scene scene)
    {
        World.Current.Scenes.CloseGame();
        var drag = new CameraDrag { lockXAxis = true };
        scene.Add(new SceneObject("Window") { new FullWindow { IsBusy = () => IsSheetOpen, Reopen = drag.ReopenHere }, new KeyFocus(Sun, Cocoa) });
        drag.maxHeigth = Art.ThemeMap.Highest;                        // the window has its shape now
        var first = (AppConstants.Theme)Kiros;
        Task.Run(() => ThemeLand.Of(first));                          // the first one takes a moment, since it looks through all drawings
        SceneObject land = Art.ThemeMap.Build();
        foreach (SceneObject piece in land.Children)
        {
            piece.Get<Image>().Touchable = true;                      // the land can be dragged everywhere
            piece.IsRare = !IsNear(piece.Y);
        }
        SceneObject[] spots = [.. Enumerable.Range(1, Art.ThemeMap.Themes).Reverse().Select(Spot)];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("home")) },
            new SceneObject("Grass", order: -10) { new Curtain(Meadow) { Touchable = false } },             // for a moment, where somebody is faster than the painter
            new SceneObject("Map")
            {
                drag,
                new PassedLand([.. land.Children, .. spots]),
                land,
                spots,
                EdgeArrows.Build(drag),
                new SceneObject("Help") { new IdleHelp(ShowStory, first: 4, patience: 9) },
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

    /// <summary>The child's own, or what parents have behind it.</summary>
    static bool IsSheetOpen => Scenes.Find<ThemeOptionsCanvas>() is { showingProfile: true };

    /// <summary>Seen when the map opens, or a swipe later. The rest is painted when the child comes there.</summary>
    static bool IsNear(float height) => MathF.Abs(height - CameraDrag.Start) < Camera.ScreenSize.Y / 2 + Art.ThemeMap.RowHeight;

    /// <summary>For who looks at the land and does nothing: a hand taps Kiro's story, or another one when his can't be seen.</summary>
    static PointingHand? ShowStory()
    {
        if (Scenes.Find<ThemeBanner>() is not null || IsSheetOpen) return null;
        float Away(int theme) => MathF.Abs(Art.ThemeMap.Beside(theme).Y + room.Y / 4 - Camera.Position.Y);
        int shown = Away(Kiros) < Camera.ScreenSize.Y / 2 - 60 ? Kiros : Enumerable.Range(1, Art.ThemeMap.Themes).MinBy(Away);
        return new PointingHand(Art.ThemeMap.Beside(shown) + new Vector2(20, 40));
    }

    static SceneObject Spot(int theme)
    {
        var cloud = new Image(Art.ThemeMap.Cloud);
        var number = new Label(theme.ToString(), Art.ThemeMap.Number(Art.ThemeMap.NumberColour));
        var story = new Prop(Art.ThemeMap.Landmark(theme), at: Art.ThemeMap.Beside(theme) - Art.ThemeMap.Spot(theme), name: "Story");
        var spot = new ThemeSpot(theme) { _img = cloud, _Lbl = number, _lock = new Image(Art.ThemeMap.Lock), _story = story };
        var place = new SceneObject($"Theme {theme}", at: Art.ThemeMap.Spot(theme))
        {
            story,
            new SceneObject("Cloud")
            {
                cloud,
                new SceneObject("Number", at: (0, 3)) { number },
                new SceneObject("Lock", at: (0, 4), active: false) { spot._lock },
            },
            new SceneObject("Room", at: (0, room.Y / 2 - 46)) { new TapArea(room.X, room.Y) },      // who can't read taps the ark
            spot,
        };
        place.IsRare = !IsNear(place.Y);
        if (theme == Kiros) place.Add(Companion(place.X));
        return place;
    }

    /// <summary>Kiro stands where the child played last, on the inner side of the cloud if the arrow at the lower edge doesn't cover him there.</summary>
    static SceneObject Companion(float cloud)
    {
        const float Inside = 104, Outside = 140, ArrowsRoom = 90;
        float x = cloud > 0 ? -Inside : Inside;
        if (MathF.Abs(cloud + x) < ArrowsRoom) x = cloud > 0 ? Outside : -Outside;
        return new("Kiro", at: (x, -30), scale: 0.62f) { new FigureView(Cast.Kiro, Gesture.Cheer) };
    }
}
