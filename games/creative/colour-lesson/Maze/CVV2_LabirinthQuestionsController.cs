namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Judges the door through which Kiro goes.</summary>
sealed class CVV2_LabirinthQuestionsController(CVV2_Questions question, CVV2_UIController ui, Maze maze) : Component
{
    const float CheerSeconds = 1.1f;

    public required EndPanel victoryPart2GO { get; init; }

    /// <summary>Made for the colour behind the door.</summary>
    public required Func<int, EndPanel> DefeatPart2 { get; init; }

    public bool IsPlaying => ui.IsPlaying;

    /// <summary>One step on the way to the right door, for a fair player.</summary>
    public void WalkOn(IHand hand) => maze.WalkTo(Array.IndexOf(question.options2, question.answer2), hand);

    /// <param name="alternative">0 to 2 are the doors A, B and C.</param>
    public void Enter(int alternative)
    {
        if (!ui.IsPlaying) return;
        int door = question.options2[alternative];
        bool isRight = door == question.answer2;
        if (isRight)
        {
            CVV2_GameManager.instance.SetVictorySound();
            maze.Cheer();
        }
        ui.Judge(isRight, isRight ? victoryPart2GO : DefeatPart2(door), after: isRight ? CheerSeconds : 0);
    }
}
