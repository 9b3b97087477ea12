namespace Kelmo.Games.OBomSamaritano2;

/// <summary>
/// One screen of the road. As soon as the Samaritan comes into it, the view goes over to it, the way back is closed, and its
/// robbers begin to watch.
/// </summary>
sealed class OBS2_NextArea(int number, FollowCamera m_camera) : Component
{
    const float Inside = 0.6f;

    bool isClosed;

    public required bool HasRobbers { get; init; }

    /// <summary>Somebody comes by as soon as he is there.</summary>
    public Action? OnEntered { get; init; }

    protected override void OnFrame()
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        float edge = Road.MiddleOf(number) - Road.AreaWidth / 2f;
        if (isClosed || game.m_samaritan.X < edge + Inside) return;
        isClosed = true;
        StopPlayer(game, edge);
        OnEntered?.Invoke();
    }

    void StopPlayer(OBS2_GameController game, float edge)
    {
        m_camera.Target = Object;
        game.Leftmost = edge + Inside;
        if (HasRobbers) Led.Level = number - 1;                       // behind the last of them there is only the way to the inn
        if (number == 1) return;
        game.m_ChallengeNumber++;
        game.BeginLegs();
    }
}
