namespace Kelmo.Games.Casamento1;

/// <summary>Sees to it that nobody loses the first minute of a gentle level, however wildly they tap.</summary>
sealed class Mercy(PBC1_GameManager game, bool isGentle)
{
    float played;

    /// <summary>Another goat or crate may come.</summary>
    public bool MayHurt => !isGentle || FirstMinute.MayHurt(played, game.m_lifes, Waiting);

    public void Watch() => game.Dispatcher.Subscribe<OnTimeUpdate>(time => played = game.m_gameTime - time.Remainingtime);

    /// <summary>So much in the street could still cost a life.</summary>
    static int Waiting => Scenes.FindAll<PBC1_WindowSlot>().Count(slot => slot is { InvitationAccepeted: false, Settings: { Correct: false } }) + Scenes.FindAll<PBC1_Obstacle>().Count(it => it.IsDangerous);
}
