/// <summary>Now and then a bolt lights up softly somewhere over the sea, and thunder follows.</summary>
public sealed class JAT2_LightningBehavior : Component
{
    const float Fading = 0.05f, Dying = 0.01f, Height = 5;

    readonly AudioClip thunder = Sounds.Effect("thunder");

    public float m_waitTimeMin = 6, m_waitTimeMax = 12;

    /// <summary>None once the storm is nearly over.</summary>
    public bool Strikes { get; set; }

    protected override void OnFirstFrame()
    {
        Object.Alpha = 0;
        Run(Timer());
    }

    IEnumerator<Wait> Timer()
    {
        // Kept from before the first bolt, so that each is one to two times the starting size and
        // sizes do not multiply from bolt to bolt.
        float size = Object.Scale.X;
        while (true)
        {
            yield return Wait.Seconds(Chance.Between(m_waitTimeMin, m_waitTimeMax));
            // Waiting goes on without striking, so after Strikes is set the first bolt comes only
            // when the current wait is over.
            if (!Strikes) continue;
            float half = Camera.ScreenSize.X / Camera.Zoom / 2;
            Object.WorldPosition = new(Chance.Between(-half, half), Height);
            Object.Scale = new(size * Chance.Between(1, 2));
            thunder.Play(0.5f);
            // Up in about 20 frames, then down in about 100.
            for (float alpha = 0; alpha < 1; alpha += Fading)
            {
                Object.Alpha = alpha;
                yield return Wait.Frame;
            }
            for (float alpha = 1; alpha > 0; alpha -= Dying)
            {
                Object.Alpha = alpha;
                yield return Wait.Frame;
            }
            // The steps may end slightly above 0, which would leave a faint bolt in the sky.
            Object.Alpha = 0;
        }
    }
}
