namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>Opens a puff's question and judges it once: by the first answer that is tapped, or when its time is over.</summary>
sealed class TJ2_QuestionController : FoundSingleton<TJ2_QuestionController>
{
    /// <summary>The question and its answers are read aloud in up to 14 of them.</summary>
    public const int Seconds = 45;

    const float MarkIsSeen = 1.1f, PanelCloses = 2;

    readonly AudioClip blows = Sounds.Effect("whoosh"), light = Sounds.Effect("harp-up");

    TJ2_PieceScript? piece;
    bool isLate;

    public required QuestionCloud Hud { get; init; }

    public required PicturePanel m_wrongQuestionHUD, m_timesUpHud;

    /// <summary>On both panels: one for each miss that is still allowed.</summary>
    public required HeartRow[] m_heartsWQ;

    /// <summary>A puff was blown away from here.</summary>
    public required Action<Vector2> OnRevealed { get; init; }

    public int Mistakes { get; private set; }

    /// <summary>A puff can be tapped.</summary>
    public bool IsHubOpen => piece is null && TJ2_GameController.instance.m_questionCounter < TJ2_GameController.Puffs;

    static TJ2_GameController Game => TJ2_GameController.instance;

    public void LoadQuestion(TJ2_PieceScript tapped)
    {
        if (!IsHubOpen) return;
        (piece, isLate) = (tapped, false);
        tapped.Object.Active = false;
        Hud.Open(tapped.Question, from: tapped.Object.Position);
    }

    public void CheckAnswer(bool isCorrect)
    {
        Hud.StopTimer();
        if (isCorrect) Run(Reveal());
        else Object.Later(isLate ? 0 : MarkIsSeen, Miss);
    }

    /// <summary>What is chosen by now counts, and nothing is.</summary>
    public void ShowTimesUp()
    {
        isLate = true;
        Hud.Judge();
    }

    /// <summary>The puff, which lies there again, can be tapped and asks the same.</summary>
    public void ReplayButton() => piece = null;

    IEnumerator<Wait> Reveal()
    {
        Game.IncreaseQuestionCounter();
        yield return Wait.Seconds(MarkIsSeen);
        blows.Play();
        Hud.BlowAway(PanelCloses - MarkIsSeen);
        yield return Wait.Seconds(PanelCloses - MarkIsSeen);
        light.Play(0.7f);
        OnRevealed(piece!.Object.Position);
        piece = null;
        if (Game.m_questionCounter == TJ2_GameController.Puffs) Game.GoFinal();
    }

    void Miss()
    {
        Mistakes++;
        if (!CheckAdditionalHearts()) return;
        Hud.Close(to: piece!.Object.Position);
        piece.Object.Active = true;
        if (isLate) m_timesUpHud.Show(Why.Time, Texts.Get("late"));
        else m_wrongQuestionHUD.Show(Why.Heart, Texts.Get("wrong"));
    }

    /// <summary>The third miss ends the game: its panel alone is seen, and no heart is left beside it.</summary>
    /// <returns>The game goes on.</returns>
    bool CheckAdditionalHearts()
    {
        if (Game.m_lives < 2)
        {
            Game.m_hearts.Show(0);
            GameOverModal.Show("Game", "Menu", LastPicture.Lost());
            return false;
        }
        Game.DecreaseLifeCounter();
        foreach (HeartRow hearts in m_heartsWQ) hearts.Show(Game.m_lives);
        return true;
    }
}
