namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>A card that has something to tell when its pair is found.</summary>
public sealed class SM1_CardScript : MemoryCard
{
    public required SceneObject m_layerBlack;
    public SceneObject? m_message;

    protected override IMemoryTable Table => SM1_GameController.instance;

    public void SetMessage(SceneObject message) => m_message = message;

    public void OpenMessage()
    {
        m_layerBlack.Active = true;
        m_message!.Active = true;
    }
}
