namespace Kelmo.Games.OBomSamaritano2;

/// <summary>Behind something large he stands in its shade, and nobody finds him.</summary>
static class OBS2_HideCollisions
{
    public static void Enter(SceneObject place)
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        if (place != game.m_lastCheckPoint) Led.Manages();            // his first run
        (game.m_hidden, game.m_lastCheckPoint) = (true, place);
    }

    public static void Leave() => OBS2_GameController.Instance.m_hidden = false;
}
