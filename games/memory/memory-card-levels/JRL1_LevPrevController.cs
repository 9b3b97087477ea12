namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>Shows the number of the level that comes, turns its pages, and opens its board.</summary>
public sealed class JRL1_LevPrevController : PageTurner
{
    public required Label m_text;

    public void LoadGame()
    {
        Scenes.Remove("LevelPreview");
        JRL1_GameController.instance.OpenBoard();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_text.Text = string.Format(Texts.Get("level"), JRL1_GameController.m_level);
    }

    protected override void OnLastPanelDone() => LoadGame();
}
