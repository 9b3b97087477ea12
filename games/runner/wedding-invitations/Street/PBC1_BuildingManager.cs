namespace Kelmo.Games.Casamento1;

/// <summary>Builds the street ahead of the view, house by house, and takes away what is left behind.</summary>
public sealed class PBC1_BuildingManager : Component
{
    const float Distance = 1.2f;

    readonly List<PBC1_Building> m_runtimeBuildings = [];

    public required List<Template> m_buildingTemplates;
    public float m_destroyOffset = -310;

    /// <summary>The left edge of the next house.</summary>
    public float m_spawnX;

    float m_cameraWidth;

    /// <summary>Told of each new house: what lies on the road before it?</summary>
    public Action<PBC1_Building>? Built { get; set; }

    protected override void OnCreated() => m_cameraWidth = Camera.ScreenSize.X / 2;

    protected override void OnFrame()
    {
        while (m_spawnX < Camera.Position.X + m_cameraWidth) Build();
        if (m_runtimeBuildings.Find(it => it.Object.X < Camera.Position.X - m_cameraWidth + m_destroyOffset) is not { } old) return;
        m_runtimeBuildings.Remove(old);
        old.Object.Destroy();
    }

    void Build()
    {
        SceneObject house = m_buildingTemplates.GetRandomItem().Copy(Object);
        house.Position = new Vector2(m_spawnX, 0);
        var building = house.Get<PBC1_Building>();
        m_spawnX += Distance * building.Width;
        m_runtimeBuildings.Add(building);
        Built?.Invoke(building);
    }
}
