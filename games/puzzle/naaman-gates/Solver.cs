namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Looks at a phase as it stands, and names the gate that helps now.</summary>
static class Solver
{
    public static Gate? Next(HN2_FaseManager phase)
    {
        Gate[] free = [.. phase.allGates.Where(gate => gate.CanMove)];
        return phase.faseID switch
        {
            1 => free.OfType<HN2_GateDragBehaviour>().FirstOrDefault() ?? (phase.enemyPath!.IsHome ? free.FirstOrDefault() : null),
            3 => free.FirstOrDefault(gate => gate.Object.Name == "Gate to the fire"),
            5 => River(phase.Object.Find<HN2_Fase5Manager>()!, free),
            _ => free.FirstOrDefault(gate => gate.imRightMove && !gate.IsCounted),
        };
    }

    /// <summary>First both sluices must be open, then all is shut but the door.</summary>
    static Gate? River(HN2_Fase5Manager river, Gate[] free) => river.fireIsGone
        ? free.FirstOrDefault(gate => !gate.IsCounted)
        : free.FirstOrDefault(gate => (river.waterIsClose1 && gate.Object.Tag == HN2_GateClickBehaviour.First) || (river.waterIsClose2 && gate.Object.Tag == HN2_GateClickBehaviour.Second));
}
