using System.Numerics;
using Zorvel.Framework;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Ui.PreLevel;

/// <summary>Lets the player put the blocks of his tower into another order, and sell one by carrying it off.</summary>
public sealed class BlocksDragUI : UiComponent, IUpdate, IPointerMove
{
    private const float HeldScale = 1.35f;
    private const float FallSeconds = 0.12f;

    [Inject] private readonly ICameraService _cameraService = null!;
    [Inject] private readonly TowerBlocksService _blocksService = null!;
    [Inject] private readonly GeneralCoinsService _generalCoinsService = null!;
    [Inject] private readonly ITowerInteractionsService _towerInteractionsService = null!;

    private readonly List<(Bounds Bounds, Vector2 BlockPos)> _cachedBlockPoses = [];
    private Tower? _tower;
    private Block? _currentBlock;
    private int _pickedBlockIndex;
    private bool _blockPosChanged;
    private bool _isPointerInArea;

    public required BlocksDragTutorial Tutorial { get; init; }

    /// <summary>Around the place where the held block will land.</summary>
    public required RectNode InsertFrame { get; init; }

    /// <summary>Around the held block.</summary>
    public required RectNode PickFrame { get; init; }

    public required SellArea SellArea { get; init; }

    private List<Block> Blocks => _tower!.Blocks.List;

    private bool IsPressed => World.Input.IsPressed;

    public void Activate(Tower tower)
    {
        _tower = tower;
        Tutorial.Activate(tower);
        Enabled = true;
    }

    /// <summary>What is held is dropped.</summary>
    public void Deactivate()
    {
        Drop();
        Tutorial.Deactivate();
        Enabled = false;
        _tower = null;
    }

    public void OnPointerMove(PointerEvent pointer) => _isPointerInArea = true;

    public void Update()
    {
        if (!Exists(_tower))
            return;
        if (_currentBlock == null)
            CoverTower();
        Tutorial.ShowHint(isBlockHeld: _currentBlock != null);
        SellArea.Node.SetActive(Blocks.Count > 0);
        var pointer = _cameraService.ScreenToWorldPoint(World.Input.PointerPosition);
        if (!IsPressed)
            Drop();
        else if (_currentBlock != null)
            Drag(pointer);
        else if (_isPointerInArea)
            CheckBlockPick(pointer);
        _isPointerInArea = false;
    }

    protected override void OnCreate() => Enabled = false;

    /// <summary>The area that listens lies on the blocks and nowhere else, so that the buttons beside them can be pressed.</summary>
    private void CoverTower()
    {
        if (Blocks.Count == 0)
        {
            Rect.Size = Vector2.Zero;
            return;
        }
        var (bottom, top) = (Blocks[0].Bounds, Blocks[^1].Bounds);
        Frame(Rect, new Bounds(bottom.Min, top.Max));
    }

    private static void Frame(RectNode frame, Bounds area)
    {
        frame.Position = area.Center;
        frame.Size = area.Size / frame.WorldScale;
    }

    private void CheckBlockPick(Vector2 point)
    {
        _pickedBlockIndex = Blocks.FindIndex(block => block.Bounds.Contains(point));
        if (_pickedBlockIndex < 0)
            return;
        Settle();
        _cachedBlockPoses.Clear();
        _cachedBlockPoses.AddRange(Blocks.Select(static block => (block.Bounds, block.Node.Position)));
        PickBlock(Blocks[_pickedBlockIndex], point);
    }

    private void PickBlock(Block block, Vector2 point)
    {
        _currentBlock = block;
        BlockCustomizationPanel.Of(block)?.Hide();
        block.GeneralSortingGroup.Enabled = true;
        block.GeneralSortingGroup.Order = (int)UILayerOrder.BlocksDragPickSortingOrder;
        block.Node.TweenScale(HeldScale, FallSeconds);
        InsertFrame.SetActive(true);
        PickFrame.SetActive(true);
        SellArea.AreaState(block.BlockData.cost, block.BlockData.IsModify());
        Drag(point);
    }

    private void Drag(Vector2 point)
    {
        _currentBlock!.Node.Position = point - new Vector2(0, _currentBlock.Bounds.Height / 4);
        Frame(PickFrame, _currentBlock.Bounds);
        MoveBlocks(point);
    }

    /// <summary>The others make room at the slots that there were when the block was picked.</summary>
    /// <param name="point">The pointer's place. The block rides above it: going by its middle, a mere click could move it up.</param>
    private void MoveBlocks(Vector2 point)
    {
        var index = Math.Max(_cachedBlockPoses.FindLastIndex(slot => slot.Bounds.Bottom < point.Y), 0);
        Frame(InsertFrame, _cachedBlockPoses[index].Bounds);
        if (index == _pickedBlockIndex)
            return;
        _towerInteractionsService.ShiftBlockInList(_pickedBlockIndex, index);
        (_pickedBlockIndex, _blockPosChanged) = (index, true);
        for (var i = 0; i < Blocks.Count; i++)
        {
            if (Blocks[i] != _currentBlock)
                MoveTo(Blocks[i], i);
        }
    }

    private void MoveTo(Block block, int slot)
    {
        block.Node.KillTweens();
        block.Node.TweenPosition(_cachedBlockPoses[slot].BlockPos, FallSeconds);
    }

    private void Drop()
    {
        if (_currentBlock is not { } block)
            return;
        _currentBlock = null;
        if (SellArea.IsOverlapped(block.Bounds))
            Sell(block);
        else
            PutDown(block);
        InsertFrame.SetActive(false);
        PickFrame.SetActive(false);
        SellArea.SetActive(false);
        _towerInteractionsService.SaveOrder();
        if (!_blockPosChanged)
            return;
        _blockPosChanged = false;
        Tutorial.Complete();
    }

    private void Sell(Block block)
    {
        _blockPosChanged = true;
        Settle();
        List<Node> standing = [.. Blocks.Where(other => other != block).Select(static other => other.Node), _tower!.PlayerParentTransform];
        var places = standing.ConvertAll(static node => node.Position);
        var price = SellArea.PriceOf(block.BlockData.cost, block.BlockData.IsModify());
        var place = block.Bounds.Center;
        _blocksService.SellBlock(block);
        foreach (var (node, from) in standing.Zip(places))
            Fall(node, from);
        _generalCoinsService.AddWithoutVisual(price);
        _generalCoinsService.SpawnCoinForWeaponSell(place, price);
    }

    private static void Fall(Node node, Vector2 from)
    {
        var place = node.Position;
        if (place == from)
            return;
        node.Position = from;
        node.TweenPosition(place, FallSeconds * 2).Ease(Ease.OutBounce);
    }

    /// <summary>Ends every move that still runs.</summary>
    private void Settle() => Blocks.ForEach(static block => block.Node.KillTweens(complete: true));

    private void PutDown(Block block)
    {
        MoveTo(block, _pickedBlockIndex);
        block.Node.TweenScale(1, FallSeconds).OnEnd(() => block.GeneralSortingGroup.Enabled = false);
        BlockCustomizationPanel.Of(block)?.Show();
    }
}
