namespace TransformaAguaEmVinho;

/// <summary>The end: the jars turn red, then two sentences, one tap each, and the party.</summary>
public sealed class AV_EndController : Component
{
    public enum EndStates { Animating, BringSomeWine, MiracleOfJesus, Finish }

    public const string SceneName = "AV_EndScene";

    /// <summary>Between two jars.</summary>
    const float Seconds = 0.45f;

    readonly AudioClip turns = Sounds.Effect("fits"), shines = Sounds.Effect("sparkle");

    public required SceneObject m_bringSomeWine { get; init; }

    public required SceneObject m_miracleOfJesu { get; init; }

    public required IReadOnlyList<SceneObject> m_particles { get; init; }

    /// <summary>What turns red, one jar after the other.</summary>
    public required IReadOnlyList<SceneObject> Wine { get; init; }

    public EndStates m_endState { get; private set; }

    public static void Show() => Scenes.Load(SceneName);

    /// <summary>While the water changes, taps do nothing: whoever taps on after the last pipe would miss the miracle.</summary>
    public void GoOn()
    {
        if (m_endState is EndStates.Animating) return;
        if (m_endState is EndStates.Finish) CongratulationsController.Show("GameSelection");
        else Become(m_endState + 1);
    }

    protected override void OnFirstFrame() => Run(Animate());

    protected override void OnFrame()
    {
        if (AnyPress.On(Object.Scene)) GoOn();
    }

    IEnumerator<Wait> Animate()
    {
        yield return Wait.Seconds(1);
        foreach (SceneObject wine in Wine)
        {
            wine.Active = true;
            turns.Play(0.6f);
            yield return Wait.Seconds(Seconds);
        }
        OnFinishWaterAnimation();
    }

    void OnFinishWaterAnimation()
    {
        shines.Play();
        foreach (SceneObject particles in m_particles) particles.Active = true;
        Become(EndStates.BringSomeWine);
    }

    void Become(EndStates state)
    {
        m_endState = state;
        m_bringSomeWine.Active = state == EndStates.BringSomeWine;
        m_miracleOfJesu.Active = state == EndStates.MiracleOfJesus;
    }
}
