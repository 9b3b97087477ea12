namespace Kelmo.Games.FilhoProdigo1;

/// <summary>The broken bridge, and what happens behind it: the father comes, and the two hug.</summary>
public sealed class BridgeController(BrokenBridge bridge, SceneObject son, SceneObject father) : FoundSingleton<BridgeController>, IContactListener
{
    /// <summary>Half the height of the view, far off and close by.</summary>
    const float m_maxSize = Lands.View, m_minSize = 2.4f;

    const float FatherSpeed = 1.1f, Arm = 0.75f;

    static readonly Living hug = new Pair(Cast.Father, Pictures.Son, Touch.Hug);

    readonly AudioClip laid = Sounds.Effect("hammer"), met = Sounds.Effect("heart-won");
    readonly SceneObject fatherAndSon = new("Hug", scale: 0.88f * Field.Pixel, active: false) { hug.View() };
    bool m_fatherWalk, isSharp;

    /// <summary>Planks that lie there.</summary>
    public int m_logCount => bridge.Laid;

    public void AddLog()
    {
        bridge.Lay();
        laid.Play(0.6f);
    }

    /// <summary>He has crossed it: nobody needs buttons any more.</summary>
    public void OnContactBegin(Collider other)
    {
        if (other.Object != son || !FP1_GameController.instance.End()) return;
        Scenes.Remove("HUD");
        son.Get<FP1_PlayerScript>().ChangeFinalAnimation();
        m_fatherWalk = true;
    }

    protected override void OnFirstFrame() => Object.Scene!.Add(fatherAndSon);

    protected override void OnFrame()
    {
        if (FP1_GameController.instance.GetCameraIndex() == Lands.Count - 1) ComeCloser();
        if (!m_fatherWalk) return;
        father.X -= FatherSpeed * Time.Delta;
        if (father.X - son.X < Arm) Run(HugFather());
    }

    /// <summary>The further he is over the bridge, the closer is the view.</summary>
    void ComeCloser()
    {
        if (!isSharp)
        {
            isSharp = true;                                           // painted once, for a nearness between the two
            Camera.HalfHeight = MathF.Sqrt(m_maxSize * m_minSize);
            World.Current.Camera.PaintInSteps();
        }
        float near = Math.Clamp((son.X - bridge.X) / (Object.X - bridge.X), 0, 1);
        Vector2 meeting = new(Object.X + 1.2f, Object.Y + 0.4f);
        Camera.HalfHeight = float.Lerp(m_maxSize, m_minSize, near);
        Camera.Position = Vector2.Lerp(Lands.ViewOf(Lands.Count - 1), meeting, near);
    }

    IEnumerator<Wait> HugFather()
    {
        m_fatherWalk = false;
        son.Active = father.Active = false;
        fatherAndSon.Position = (son.Position + father.Position) / 2 - new Vector2(0, 0.15f);
        (fatherAndSon.Order, fatherAndSon.Active) = (Field.OrderAt(son.Y), true);
        met.Play();
        yield return Wait.Seconds(2);
        Scenes.Load("Victory");
    }
}
