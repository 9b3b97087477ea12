namespace Kelmo.Games.GiraGira;

/// <summary>What all turns have in common: a task that is told first, a mark on what was wrong, and the way back to the wheel.</summary>
public abstract class MiniGameBase : Component
{
    const float MarkSeconds = 2;

    /// <summary>So long nothing counts after the task was told: who taps its tick twice hasn't chosen what lies behind it.</summary>
    const float FirstLook = 0.5f;

    /// <summary>Seconds in which who thinks about a task has done it.</summary>
    const float Thinks = 30;

    /// <summary>A cross lies on the edge of what was wrong, never on somebody's face.</summary>
    static readonly Vector2 beside = new(78, -66);

    protected readonly AudioClip m_successAudio = Sounds.Effect("right"), m_errorAudio = Sounds.Effect("wrong");

    public required string introTextLocalized, finalTextLocalized;

    /// <summary>Stands beside the final text.</summary>
    public Picture? FinalSign;

    /// <summary>The name of the turn that it belongs to.</summary>
    public required string GameSceneName;

    protected static GameManager Show => GameManager.Instance;

    /// <summary>The child can act.</summary>
    public bool IsPlaying => !Object.Deaf;

    /// <summary>The child hasn't got on for long.</summary>
    public bool IsStuck { get; private set; }

    protected override void OnFirstFrame()
    {
        if (introTextLocalized != "") Show.ShowTextMessage(introTextLocalized, LookFirst);
    }

    void LookFirst()
    {
        Object.Deaf = true;
        Object.Later(FirstLook, () => Object.Deaf = false);
        Object.Later(Thinks, () => IsStuck = true);
    }

    protected void SpawnError(Vector2 position, Action? completed = null)
    {
        Show.HasErred = true;
        m_errorAudio.Play();
        var mark = new SceneObject("Error", at: Object.ToOwn(position) + beside, scale: 1.7f, order: 5) { new PopIn(seconds: 0.3f), new Image(Ui.Wrong) };
        Object.Add(mark);
        Object.Later(MarkSeconds, () =>
        {
            completed?.Invoke();
            mark.Destroy();
        });
    }

    /// <summary>A tick, a last word if there is one, and the turn is over.</summary>
    protected void VictoryRoutine()
    {
        Object.Deaf = true;
        m_successAudio.Play();
        Show.ShowCheckMessage(() =>
        {
            ShowFinalSign();
            if (finalTextLocalized == "") Leave();
            else Show.ShowTextMessage(finalTextLocalized, Leave);
        });
    }

    protected void Lose()
    {
        ShowFinalSign();
        Show.LoseOneLife(finalTextLocalized, GameSceneName);
    }

    /// <summary>One wrong choice, and the turn is lost. What was right hops meanwhile, so that the child has learned it.</summary>
    protected void LoseAt(Vector2 position, SceneObject right)
    {
        Object.Deaf = true;
        SpawnError(position, Lose);
        right.Later(0.5f, () => HopTwice(right));
    }

    protected static void HopTwice(SceneObject right) => right.Hop(26, 0.4f).Then(() => right.Hop(26, 0.4f));

    void ShowFinalSign()
    {
        if (FinalSign is not null) Show.m_textModal.Sign = FinalSign;
    }

    void Leave() => Show.UnLoadGameScene(GameSceneName);
}
