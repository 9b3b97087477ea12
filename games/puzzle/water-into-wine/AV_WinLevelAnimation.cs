namespace TransformaAguaEmVinho;

/// <summary>Water falls out of the last pipe into the jar.</summary>
public sealed class AV_WinLevelAnimation(SceneObject stream) : Component
{
    /// <summary>Seconds.</summary>
    const float Runs = 1.5f;

    public void Initialize() => stream.Active = false;

    public Wait DoAnimation()
    {
        stream.Active = true;
        return Wait.Seconds(Runs);
    }

    protected override void OnCreated() => Object.Add(new SoundWhile(Sounds.Effect("river"), () => stream.Active) { Volume = 0.6f });
}
