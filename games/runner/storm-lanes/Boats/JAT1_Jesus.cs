namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>Jesus in the friends' boat. When the storm is over, he comes alongside.</summary>
public sealed class JAT1_Jesus : FoundSingleton<JAT1_Jesus>
{
    const float FadesIn = 3, Push = 50, SecondsToTurn = 2, SecondsToCome = 3.5f, Out = 900, Width = 400;

    /// <summary>Waves that he pushes aside when he comes.</summary>
    public required List<SceneObject> m_waves;

    /// <summary>The friends' boat as it is seen during the storm, far away. It leaves the picture there, and comes in again close by.</summary>
    public required SceneObject FarOff;

    /// <summary>Where he comes to, beside Kiro.</summary>
    public required float Beside;

    public required Water Sea { get; init; }

    public bool m_appear, m_disappearWaves;

    /// <summary>He waits beyond the edge, at Kiro's height.</summary>
    public void FollowTo(int lane)
    {
        Sea.Put(Object, Lanes.Layer(lane), Width);
        Object.WorldPosition = Object.WorldPosition with { Y = Lanes.Keels[lane] };
    }

    public void Appear()
    {
        if (m_appear || m_disappearWaves) return;
        m_appear = m_disappearWaves = true;
        foreach (SceneObject wave in m_waves) wave.Get<JAT1_ObstacleScript>().Enabled = false;
        Run(ComeAlongside());
    }

    public void StopAnimation() => m_appear = false;

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Alpha = 0;
    }

    IEnumerator<Wait> ComeAlongside()
    {
        FarOff.Get<JAT1_ScenaryMovement>().Enabled = false;
        yield return FarOff.Change(FarOff.X, Out, SecondsToTurn, x => FarOff.X = x, Ease.InQuad);
        FarOff.Active = false;
        yield return Object.SlideTo(Object.Position with { X = Beside }, SecondsToCome, Ease.OutCubic);
        StopAnimation();
    }

    protected override void OnFrame()
    {
        if (m_appear) Object.Alpha = MathF.Min(1, Object.Alpha + FadesIn * Time.Delta);
        if (!m_disappearWaves) return;
        foreach (SceneObject wave in m_waves) wave.WorldPosition -= new Vector2(Push * Time.Delta, 0);
    }
}
