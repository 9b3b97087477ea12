/// <summary>Sends obstacles over the deck, or clouds over the sky; late in the game sometimes two close together.</summary>
public sealed class JAT2_SpawnerBehavior(params Template[] things) : Oncoming(things)
{
    const float Between = 0.25f;

    bool runs;

    public bool m_doubleSpawn;

    public void SetDoubleSpawn(bool isDouble) => m_doubleSpawn = isDouble;

    public void SetTimerRange(float min, float max) => (From, To) = (min, max);

    public void StartTimer()
    {
        StopTimer();
        runs = true;
        Restart();
    }

    public void StopTimer()
    {
        runs = false;
        Object.CancelCalls(ComeSecond);
    }

    protected override void OnFrame()
    {
        if (runs) base.OnFrame();
    }

    protected override void Come()
    {
        if (!HasMoved())
        {
            Harmless.GetRandomItem().Copy(Along, Object.WorldPosition);                         // before the first jump of another try too
            return;
        }
        if (!m_doubleSpawn || Chance.Whole(0, 10) > 3)
        {
            base.Come();
            return;
        }
        SceneObject first = Next[Chance.Whole(0, Next.Length)].Copy(Along, Object.WorldPosition);
        Came?.Invoke(first);
        Hold(Between);
        Object.Later(Between, ComeSecond);
    }

    void ComeSecond() => base.Come();
}
