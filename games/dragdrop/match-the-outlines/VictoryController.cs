namespace Kelmo.Games.AcerteAsCores;

/// <summary>Shows one outline after the other, counts the seeds, and leads from level to level.</summary>
public sealed class VictoryController : Component
{
    /// <summary>What the narrator's voice needs at least to be heard, and the picture to be seen.</summary>
    const float LeastSeconds = 1.6f;

    /// <summary>The outlines. They are shuffled at first.</summary>
    public required List<SceneObject> m_pictures;

    /// <summary>Clears the screen at the beginning, and covers it before the next level.</summary>
    public required SceneObject whiteOut, whiteIn;

    /// <summary>The mark that celebrates a level.</summary>
    public required SceneObject okVictory;

    /// <summary>So many right drops are needed.</summary>
    public required int seedsOfVictory;

    /// <summary>The next level; none after the last one.</summary>
    public required string? thatScene;

    /// <summary>Says and shows what belongs to an outline.</summary>
    public required SpokenSign sign;

    /// <summary>Said a second after the beginning.</summary>
    public required string opening;

    /// <summary>Told of each right drop.</summary>
    public required Action onSeed;

    int m_currentPicture = -1;

    /// <summary>Right drops so far.</summary>
    public int totalSeeds { get; private set; }

    /// <summary>A picture has come to an outline that it doesn't belong to.</summary>
    public bool HasErred { get; private set; }

    /// <summary>The outline that is being played.</summary>
    Trigger Current => m_pictures[m_currentPicture].Get<Trigger>();

    /// <summary>A picture was dropped on its outline. Each outline counts once.</summary>
    public void Solve()
    {
        totalSeeds++;
        onSeed();
        GenericAudioHolder.Instance.PlayRandomCorrectAudio();
        sign.Show(Current.myPicture.Sentence.Now);
        Current.Solve(MathF.Max(LeastSeconds, sign.Seconds));
        Run(totalSeeds < seedsOfVictory ? SwitchToNextPicture() : End());
    }

    public void Refuse()
    {
        if (Current.thisIsIt) return;                                 // solved, and still fading
        HasErred = true;
        GenericAudioHolder.Instance.PlayRandomWrongAudio();
        sign.Show(Current.myPicture.Word.Now);
    }

    protected override void OnCreated()
    {
        m_pictures.Shuffle();
        Ok_Checkmark.doneCelebrate = false;
    }

    protected override void OnFirstFrame()
    {
        Run(Begin());
        Object.Later(1, () => sign.Show(opening));
    }

    IEnumerator<Wait> Begin()
    {
        yield return Wait.Until(() => whiteOut.Get<FadeToWhite>().timeHasEnded);
        whiteOut.Active = false;
        yield return Wait.Seconds(1.5f);                              // not in real time: a pause holds it up
        ShowNext();                                                   // the opening speaks of it
        yield return Wait.Until(() => !sign.IsSpeaking);
        if (totalSeeds == 0 && !HasErred) sign.Show(Current.myPicture.Word.Now);
    }

    IEnumerator<Wait> SwitchToNextPicture()
    {
        yield return Wait.Until(() => Current.HasBeenSeen);
        ShowNext();
        sign.Show(Current.myPicture.Word.Now);
    }

    void ShowNext() => m_pictures[++m_currentPicture].Active = true;

    /// <summary>The last picture is looked at first; then the mark comes, and the children cheer.</summary>
    IEnumerator<Wait> End()
    {
        yield return Wait.Until(() => Current.HasBeenSeen);
        okVictory.Active = true;
        okVictory.Get<Ok_Checkmark>().FinishHim();
        yield return Wait.Until(() => Ok_Checkmark.doneCelebrate);
        Ok_Checkmark.doneCelebrate = false;
        if (thatScene is null)
        {
            CongratulationsController.Show("AcerteAsCoresMain");
            yield break;
        }
        whiteIn.Active = true;
        yield return Wait.Until(() => whiteIn.Get<FadeToWhite>().timeHasEnded);
        Scenes.Load(thatScene);
    }
}
