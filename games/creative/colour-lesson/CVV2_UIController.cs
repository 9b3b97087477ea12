namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>
/// Leads from part to part: a level is the vat and then its maze. Each verdict loads the game scene anew, which opens with
/// what the manager says.
/// </summary>
sealed class CVV2_UIController : PrefixedHud
{
    readonly AudioClip victorySound = Sounds.Effect("right"), defeatSound = Sounds.Effect("wrong"), changePart = Sounds.Effect("whoosh");
    readonly FirstOnly verdict = new();

    /// <summary>What is played, and what is shown before it the first time.</summary>
    public required SceneObject[] gameplayGO, tutorialGO;

    static new CVV2_GameManager Manager => CVV2_GameManager.instance;

    /// <summary>The child mixes or walks, and nothing has been judged yet.</summary>
    public bool IsPlaying => gameplayGO[0] is { Active: true, Deaf: false } && !verdict.IsTaken;

    public void CloseTutorial()
    {
        foreach (SceneObject it in tutorialGO) it.Active = false;
        foreach (SceneObject it in gameplayGO) it.Active = true;
    }

    /// <summary>Only the first verdict counts.</summary>
    /// <param name="after">So many seconds the play is still seen.</param>
    public void Judge(bool isRight, SceneObject panel, float after = 0)
    {
        if (!verdict.Take()) return;
        Manager.HasErredHere = !isRight;
        Manager.HasErred |= !isRight;
        (isRight ? victorySound : defeatSound).Play();
        if (panel.Parent is null) Object.Add(panel);
        if (after == 0) panel.Active = true;
        else Object.Later(after, () => panel.Active = true);
    }

    /// <summary>From the vat into the maze, where the song of the vat goes on; but the first maze has its own.</summary>
    public void StartPart2()
    {
        Manager.part1 = false;
        if (Manager.indexLevel == 0) Manager.SetLevelSongsPart2();
        Manager.changeScene();
    }

    /// <summary>Leads back from a mistake: this vat or maze begins again.</summary>
    public void CloseDefeat()
    {
        if (!Manager.part1) Manager.SetLevelSongsPart2();
        Manager.changeScene();
    }

    public override void RestartGame()
    {
        if (!Manager.part1) Manager.SetLevelSongsPart2();
        base.RestartGame();
    }

    /// <summary>The next level; after the last one the party.</summary>
    public void CloseVictoryPart2()
    {
        Manager.part1 = true;
        if (++Manager.indexLevel == CVV2_GameManager.Levels) Manager.FinishGame();
        else Manager.changeScene();
    }

    protected override void OnFirstFrame()
    {
        bool isNew = !Manager.tutorialDone;
        Manager.tutorialDone |= !Manager.part1;                       // both have been shown
        if (isNew) return;
        changePart.Play(0.5f);
        if (Manager.part1) Manager.SetLevelSong();
    }
}
