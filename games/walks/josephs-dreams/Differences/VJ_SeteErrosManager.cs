namespace Kelmo.Games.SonhosDeJose1;

/// <summary>A dream that is dreamt twice: seven things are different the second time.</summary>
public sealed class VJ_SeteErrosManager(VJ_GameManager gameManager) : Component
{
    public const int All = 7;

    const float Crossed = 0.7f, Fades = 0.3f;

    static readonly Template cross = new(() => new SceneObject("Wrong", order: 5) { new PopIn(seconds: 0.2f), new Image(Ui.Wrong) });

    readonly HashSet<int> errorsFound = [];

    public required IReadOnlyList<VJ_ErrorManager> errors;

    /// <summary>As many gaps as differences.</summary>
    public required FoundRow row;

    /// <summary>Drifts over both pictures when somebody taps what is the same in both.</summary>
    public required PassingCloud cloud;

    /// <summary>The level's music.</summary>
    public required AudioClip playSound;

    public void FoundError(VJ_ErrorManager error)
    {
        if (!gameManager.shouldStartTimer || !errorsFound.Add(error.number)) return;
        error.clickAudioClip.Play();
        row.FindNext(error.Object.WorldPosition);
        foreach (VJ_ErrorManager it in errors)
            if (it.number == error.number) it.Mark();
        gameManager.shouldStartTimer = errorsFound.Count < All;       // with the last one found, time can't run out any more
        Object.Later(VJ_ErrorManager.Marking, CheckIfFoundAllErrors);
    }

    /// <summary>Tapping costs nothing, but who taps everywhere has to wait.</summary>
    public void Miss()
    {
        if (!gameManager.shouldStartTimer) return;
        gameManager.HasErred = true;
        SceneObject wrong = cross.Copy(Object, at: Input.Pointer.Position);          // so that one sees why the cloud comes
        wrong.FadeTo(0, Fades).After(Crossed).Then(wrong.Destroy);
        cloud.Come();
    }

    /// <summary>Asked whenever a ring is drawn: the seventh wins.</summary>
    public void CheckIfFoundAllErrors()
    {
        if (errorsFound.Count == All) gameManager.YouWin();
    }

    public void Restart()
    {
        errorsFound.Clear();
        row.Clear();
        cloud.Active = false;
        foreach (VJ_ErrorManager error in errors) error.Restart();
    }

    protected override void OnEnabled()
    {
        gameManager.currentSeteErrosManager = this;
        AudioController.Instance.Play(playSound, AudioController.SoundType.Music);
    }

    protected override void OnDisabled()
    {
        if (gameManager.currentSeteErrosManager == this) gameManager.currentSeteErrosManager = null;
    }
}

/// <summary>A difference, in one of the two pictures. Its brother has the same number.</summary>
public sealed class VJ_ErrorManager(int number, AudioClip clickAudioClip) : Component
{
    /// <summary>Seconds until the ring around it is drawn.</summary>
    public const float Marking = 0.5f;

    public readonly int number = number;

    public readonly AudioClip clickAudioClip = clickAudioClip;

    /// <summary>Lies around it as soon as it is found.</summary>
    public required SceneObject myAnimation;

    public bool IsFound => myAnimation.Active;

    /// <summary>The place still takes taps: who taps twice for joy hasn't tapped beside.</summary>
    public void Mark() => myAnimation.Active = true;

    public void Restart() => myAnimation.Active = false;
}
