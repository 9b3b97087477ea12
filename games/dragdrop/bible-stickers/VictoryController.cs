namespace Kelmo.Games.Biblia;

/// <summary>A level of pictures. At its end stands a check mark, and the children cheer.</summary>
public sealed class VictoryController : Drawing
{
    /// <summary>The mark that celebrates.</summary>
    public required SceneObject okVictory;

    /// <summary>The number of the next level; 0 on the last one.</summary>
    public required int m_nextSceneNumber;

    protected override void OnCreated() => Ok_Checkmark.doneCelebrate = false;

    protected override void Win() => Run(Celebrate());

    IEnumerator<Wait> Celebrate()
    {
        yield return Run(story.Tell());
        okVictory.Active = true;
        okVictory.Get<Ok_Checkmark>().FinishHim();
        yield return Wait.Until(() => Ok_Checkmark.doneCelebrate);
        Ok_Checkmark.doneCelebrate = false;
        if (m_nextSceneNumber == 0) CongratulationsController.Show("Biblia");
        else GoTo(Levels.SceneOf(m_nextSceneNumber));
    }
}
