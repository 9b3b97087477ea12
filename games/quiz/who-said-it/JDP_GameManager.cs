namespace Kelmo.Games.QuemDisse;

/// <summary>Leads from the menu to the game, and remembers the best score as long as the game stays open.</summary>
public sealed class JDP_GameManager : PrefixedManager
{
    int record;

    public static JDP_GameManager Instance => Running<JDP_GameManager>();

    public int getRecord() => record;

    public void setRecord(int score) => record = score;

    public void congrats() => FinishGame();
}
