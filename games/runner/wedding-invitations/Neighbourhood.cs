namespace Kelmo.Games.Casamento1;

/// <summary>Who may live behind the next window.</summary>
/// <param name="isGentle">Nobody can lose the first minute of this level, however wildly they tap.</param>
sealed class Neighbourhood(PBC1_GameManager game, int tricksters, bool isGentle) : Component
{
    /// <summary>The same face comes back only after so many others.</summary>
    const int Apart = 4;

    readonly PBC1_Window[] everybody = Windows.Mixed(tricksters);

    float played;

    /// <summary>Another crate may lie on the road.</summary>
    public bool MayHurt => MayHold(Waiting);

    public PBC1_Window[] Choose()
    {
        PBC1_Window?[] seen = [.. Scenes.FindAll<PBC1_WindowSlot>().Select(slot => slot.Settings).TakeLast(Apart + 1)];        // the last one is still empty
        PBC1_Window[] all = MayHold(Waiting + 1) ? everybody : Windows.Guests;             // room is left for a crate, else nobody would learn to jump
        return [.. all.Where(it => !it.Correct || !seen.Contains(it))];
    }

    protected override void OnCreated() => game.Dispatcher.Subscribe<OnTimeUpdate>(time => played = game.m_gameTime - time.Remainingtime);

    bool MayHold(int dangers) => !isGentle || FirstMinute.MayHurt(played, game.m_lifes, dangers);

    /// <summary>So much in the street could still cost a life.</summary>
    static int Waiting => Scenes.FindAll<PBC1_WindowSlot>().Count(slot => slot is { InvitationAccepeted: false, Settings.Correct: false }) + Scenes.FindAll<PBC1_Obstacle>().Count(it => it.IsDangerous);
}
