namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>A puff of the cloud and its question. Under the finger it swells and comes to the front.</summary>
sealed class TJ2_PieceScript(Question question) : Component
{
    const float Swells = 1.3f;

    readonly AudioClip pressed = Sounds.Effect("balloon");

    public Vector2 m_oldScale = Vector2.One;

    public Vector2 m_newScale { get; private set; }

    public Question Question => question;

    public void ClickBox()
    {
        Object.ToFront();
        Object.Scale = m_newScale;
        pressed.Play(0.6f);
    }

    public void ReleaseBox() => Object.Scale = m_oldScale;

    protected override void OnCreated()
    {
        m_newScale = m_oldScale * Swells;
        Button puff = Get<Button>();
        puff.OnClick = () => TJ2_QuestionController.instance.LoadQuestion(this);
        Object.Add(new HoldSignal(puff) { OnDown = ClickBox, OnUp = ReleaseBox });
    }
}
