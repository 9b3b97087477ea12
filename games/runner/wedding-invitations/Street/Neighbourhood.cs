namespace Kelmo.Games.Casamento1;

/// <summary>Who may live behind the next window: only guests, until the child has done something.</summary>
sealed class Neighbourhood(PBC1_GameManager game, int tricksters)
{
    /// <summary>So many others look out before a face comes back.</summary>
    const int Apart = 4;

    readonly PBC1_Window[] everybody = Windows.Mixed(tricksters);

    public PBC1_Window[] Choose()
    {
        PBC1_Window?[] seen = [.. Scenes.FindAll<PBC1_WindowSlot>().Select(slot => slot.Settings).TakeLast(Apart + 1)];        // the last one is still empty
        return [.. (game.Move.IsMade ? everybody : Windows.Guests).Where(it => !it.Correct || !seen.Contains(it))];
    }
}
