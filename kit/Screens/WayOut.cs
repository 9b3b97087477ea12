using Dravon.Loading;

namespace Kelmo.Games.Generics;

/// <summary>The one way out of a game, back to the pictures of the theme's games.</summary>
public static class WayOut
{
    const string Shelf = "GameSelection";

    static bool IsBehindLoading => World.Current.Scenes.Game is SceneList game && GameShelf.Find(game.Owner)?.LeavesBehindLoading == true;

    public static void ToShelf()
    {
        if (IsBehindLoading) LoadingController.Show(Shelf, ScreenOrientation.LandscapeLeft);
        else LoadingManager.Scene.Load(Shelf);
    }
}
